namespace Tovana.Contents.Social.SE415.Scripts;

/// <summary>A boat hardly moves, until there are enough friends to row it.</summary>
public sealed class BoatStage : SE415_Stage
{
    private const float TrySeconds = 3, Way = 130, AwaySeconds = 2, Away = 1700, WaveSeconds = 1.2f, SecondsToSplash = 1;
    private const float OarHeight = 300, OarSlant = 28, OarSwing = 14, StrokeSeconds = 1.6f;
    private const int BeforeTheBoat = 110;

    /// <summary>Where an oar lies on the rim, seen from the seat.</summary>
    private static readonly Vector2 s_rim = new(70, 90);

    public Ride boat = null!;

    protected override Node Goal => boat.Node;

    protected override string Rest => "sit";

    protected override void OnCreate()
    {
        base.OnCreate();
        GiveOar(0);
    }

    protected override async Task Try()
    {
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.wave_0);
        await Task.WhenAll(Say(SE415_SoundKey.narr_17), boat.Node.MoveBy(new(Way, 0), TrySeconds).Finished(Visit));
        hero.Feel(Mood.Tired);
        await Say(SE415_SoundKey.narr_18);
    }

    protected override void Join(SkeletonRenderer helper, int number)
    {
        boat.Take(helper.Node, number + 1);
        GiveOar(number + 1);
    }

    protected override async Task Manage()
    {
        hero.Feel(Mood.Glad);
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.wave_1);
        await Task.WhenAll(Say(SE415_SoundKey.narr_20), Splash(), RowRound());
        foreach (var one in helpers.Prepend(hero))
            one.State.Set(0, "greeting", loop: true);
        await Pause(WaveSeconds);
    }

    private async Task Splash()
    {
        await Pause(SecondsToSplash);
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.wave_0);
    }

    /// <summary>Out at the right, in again at the left, and to the middle.</summary>
    private async Task RowRound()
    {
        await boat.Node.MoveXTo(Away, AwaySeconds).Ease(Ease.InQuad).Finished(Visit);
        boat.Node.Position = boat.Node.Position with { X = -Away };
        await boat.Node.MoveXTo(0, AwaySeconds).Ease(Ease.OutQuad).Finished(Visit);
    }

    /// <summary>It hangs over the rim before whoever sits there, and dips into the water.</summary>
    private void GiveOar(int seat)
    {
        var oar = new Node("oar", boat.Seats[seat]) { LocalPosition = new(s_rim, 0) };
        oar.Picture(Things.Oar(), new(0, -OarHeight * 0.2f), OarHeight, BeforeTheBoat);
        Tween.Between(0, MathF.Tau, StrokeSeconds, stroke => oar.LocalAngles = new(0, 0, OarSlant + (OarSwing * MathF.Sin(stroke)))).On(oar).Repeat();
    }
}
