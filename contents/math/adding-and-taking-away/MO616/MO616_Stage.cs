namespace Tovana.Contents.Math.MO616;

/// <summary>Each flying saucer lands on the star with the answer to its sum, and somebody gets out there.</summary>
public sealed class MO616_Stage : SumCarryStage
{
    private const float Above = 1300, FlySeconds = 1.2f, TopOfStar = 105, FadeSeconds = 0.3f, BelowStar = -160, LightY = -80, Sinking = 80, FarAside = 700, AsideSeconds = 1;

    /// <summary>A saucer lands and opens, somebody jumps out and waves to it, it leaves, a light finds the star, the sum is asked and told, and all are glad.</summary>
    private const float LandSeconds = 1.5f, OpenSeconds = 0.33f, JumpSeconds = 0.6f, WaveSeconds = 1.67f, LeaveSeconds = 2.13f, LightSeconds = 1, AskSeconds = 2.5f, TellSeconds = 1.3f, LaughSeconds = 0.7f;

    protected override string Taken => MO616_SoundKey.dragStart;

    /// <summary>Also a single saucer has several stars to choose from.</summary>
    protected override IEnumerable<Node> Choices =>
        [.. carried.Where(static ufo => ufo.piece.Place is null).Select(static ufo => ufo.Node), .. places.Where(static star => star.IsFree).Select(static star => star.Node)];

    /// <summary>Its sum is told before the next saucer can fly.</summary>
    protected override float ArrivalSeconds => MO616_Flight.Seconds + LandSeconds + OpenSeconds + JumpSeconds + WaveSeconds + LeaveSeconds + LightSeconds + AskSeconds + TellSeconds + LaughSeconds;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var ufo in carried)
        {
            ((MO616_UFO)ufo).alien.Node.IsSwitchedOn = false;
            ufo.piece.KeepHome();
        }
    }

    protected override Task Arrive()
    {
        carried.Select(static ufo => ufo.figure).ToArray().Rest(["idle", "roll"], Visit).Forget();
        return Task.CompletedTask;
    }

    protected override Task SendHome(CarriedSum one, DropPlace place)
    {
        // The reason is heard while the saucer whirls, and goes on until the child answers again.
        GoOn(() => Say(one.formula.Seen.Replace("= ?", $"≠ {place.Node.Find<TextRenderer>()!.Text}")), MO616_UFO.AwaySeconds).Forget();
        return WhirlAway(one);
    }

    protected override Task Return(CarriedSum one)
    {
        GoOn(() => Say(MO616_SoundKey.BesideStars), MO616_UFO.AwaySeconds).Forget();
        return WhirlAway(one);
    }

    private Task WhirlAway(CarriedSum one) => ((MO616_UFO)one).WhirlAway(new(Game.Random.Range(-FarAside, FarAside), Above / 2, 0), Visit);

    protected override async Task Welcome(CarriedSum one, DropPlace place)
    {
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.ufo_landing);
        // Its answer is told when the star is seen again.
        one.formula.Ask(one.formula.Parts.Count - 1);
        if (IsOver)
            foreach (var empty in places.Where(static star => star.Pieces.Count == 0))
                empty.Node.ExFadeActive(false, FadeSeconds);
        else
            LeaveAlone(place).Forget();
        await Pause(MO616_Flight.Seconds);
        one.Node.MoveBy(new(0, -Sinking), LandSeconds / 2).Ease(Ease.InOutQuad);
        await Pause(LandSeconds);
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.ufo_open);
        await Pause(OpenSeconds);
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.ufo_jump);
        var alien = ((MO616_UFO)one).alien;
        alien.Node.Position = one.Node.Position;
        PopUp(alien.Node);
        await alien.Node.MoveTo(place.Node.Position + new Vector3(0, TopOfStar, 0), JumpSeconds).Ease(Ease.InQuad).Finished(Visit);
        alien.State.PlayOnce("greeting");
        await Pause(WaveSeconds);
        // The saucer flies home, and leaves its sum with the star.
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.ufo_out);
        one.formula.Node.SetParent(place.Node);
        one.formula.Node.MoveLocalTo(new Vector2(0, BelowStar), JumpSeconds);
        one.figure.Node.MoveBy(new(0, Above), FlySeconds).Ease(Ease.InQuad);
        await Pause(LeaveSeconds);
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.searchlight);
        var light = place.Node.Picture(s_light, new(0, LightY), order: 9).Node;
        light.ExFadeActive(true, FadeSeconds);
        place.Node.Pulse(1.15f, LightSeconds);
        await Pause(LightSeconds);
        // Where two saucers fly, one hears the sum alone.
        if (carried.Length == 1)
            SoundLoader.PlaySfxFromKey(Taken);
        await Task.WhenAll(Explain(one.formula.Seen, one.formula.Parts[0], one.formula.Parts[2]), Pause(AskSeconds));
        await Task.WhenAll(one.formula.Read(Visit), Pause(TellSeconds));
        alien.State.Set(0, "clear", loop: true);
        Burst(alien.Node);
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.correct);
        SoundLoader.PlayFromKey(MO616_SoundKey.alienLaugh[(Index + Array.IndexOf(carried, one)) % MO616_SoundKey.alienLaugh.Count]);
        await Pause(LaughSeconds - FadeSeconds);
        // The next sum has the sky for itself.
        foreach (var told in IsOver ? [] : new[] { light, one.formula.Node })
            told.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
    }

    /// <summary>Whoever still flies makes room for the one that lands, and is back for its turn; so are the free stars.</summary>
    private async Task LeaveAlone(DropPlace landing)
    {
        var free = Array.FindAll(places, static star => star.Pieces.Count == 0);
        var flying = Array.FindAll(carried, static ufo => ufo.piece.Place is null);
        foreach (var star in free)
            star.Node.ExFadeTo(0, FadeSeconds);
        foreach (var ufo in flying)
            ufo.Node.MoveBy(Aside(ufo), AsideSeconds).Ease(Ease.InQuad);
        await Pause(ArrivalSeconds - AsideSeconds);
        foreach (var star in free)
            star.Node.ExFadeTo(1, FadeSeconds);
        foreach (var ufo in flying)
            ufo.piece.GoHome(AsideSeconds).Forget();

        // Not across the one that lands.
        Vector2 Aside(CarriedSum ufo) => new(MathF.Sign(ufo.Node.Position.X - landing.Node.Position.X) * 2 * FarAside, FarAside);
    }

    /// <summary>A searchlight finds the star from below.</summary>
    private static readonly Picture s_light = Picture.Draw("searchlight on a star", 420, 1160, static p =>
        p.Fill(Shape.Polygon(new(-30, -580), new(30, -580), new(210, 580), new(-210, 580)), Color.Rgb(0xFFF3B0).WithAlpha(0.22f)));

    protected override Task Celebrate() => RingOut(MO616_SoundKey.stageClear, IsLastStage ? 0 : 3);
}
