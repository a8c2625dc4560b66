namespace Tovana.Contents.Logic.LC405;

/// <summary>
/// Things of two colours have fallen from the sky, and go into a basket, colour by colour: first the one, then they come out again, and the
/// others go in.
/// </summary>
public sealed class LC405_Stage : SortStage<ShareData>
{
    private const float WalkDuration = 1.6f, FarAway = 1200, Hop = 60, FallingSpeed = 620, AppearAnimationInterval = 0.4f, JumpSeconds = 0.8f, Top = 640;

    private static readonly SortSounds
        s_sounds = new("", LC405_SoundKey.dragtouch, LC405_SoundKey.correct, LC405_SoundKey.fail, ""),
        s_last = s_sounds with { In = LC405_SoundKey.stageclear };

    /// <summary>What lies in the basket from the stage before; none where everything still has to fall down.</summary>
    public Node[] buttonsInBasket = [];

    private ParticleSystem _cloud = null!;

    /// <summary>The last one sounds otherwise than those before it.</summary>
    protected override SortSounds Sounds => places[0].IsFree ? s_sounds : s_last;

    /// <summary>There a thing lies half over the edge of the basket.</summary>
    protected override float NearPlace => 260;

    private Node[] Travellers => [hero!.Node, places[0].Node];

    private bool IsSecond => buttonsInBasket.Length > 0;

    /// <summary>What still falls can't be caught.</summary>
    protected override IEnumerable<Move> NextMoves() =>
        choices.Exists(static choice => choice.Get<LoosePiece>() is { Enabled: false }) ? [new Move.Wait(1)] : base.NextMoves();

    protected override void OnCreate()
    {
        base.OnCreate();
        _cloud = Node.Effect(Particles.Puff);
        if (!IsSecond)
            foreach (var node in Travellers)
                node.Position -= new Vector3(FarAway, 0, 0);
        foreach (var choice in choices.Except(buttonsInBasket).Where(_ => IsSecond))
            choice.IsSwitchedOn = true;
    }

    /// <summary>Somebody comes with a basket; or the basket takes on another colour.</summary>
    protected override async Task Come()
    {
        if (!IsSecond)
        {
            await Walk(FarAway);
            await base.Come();
            return;
        }
        _cloud.PlayOnce(places[0].Node.Position);
        Act("surprise");
        Say(hi).Forget();
        await ComeOut();
    }

    protected override void Ask()
    {
        if (IsSecond)
            AskWhenTold(question);
        else
            base.Ask();
    }

    /// <summary>Whoever waits for the child looks up to the stars.</summary>
    protected override Task Offer()
    {
        Sigh(() => Act("curious")).Forget();
        return IsSecond ? Task.CompletedTask : FallDown();
    }

    /// <summary>At first it stays: it will be collected next.</summary>
    protected override void ClearAway(IEnumerable<Node> rest)
    {
        if (IsSecond)
            base.ClearAway(rest);
    }

    /// <summary>The last friend stays, with all that the child has found.</summary>
    protected override Task Leave() => IsSecond && !IsLastStage ? Walk(-FarAway) : Task.CompletedTask;

    /// <summary>The basket hops along.</summary>
    private async Task Walk(float way)
    {
        var basket = places[0].Node;
        basket.JumpTo(basket.Position + new Vector3(way, 0, 0), Hop, WalkDuration, hops: 5);
        await hero!.GoBy(way, Gait.Run, LC405_SoundKey.hero_walking, Visit, WalkDuration);
    }

    /// <summary>They come from the upper right, one after the other. Whoever is quick takes what lies there already.</summary>
    private async Task FallDown()
    {
        SoundLoader.PlaySfxFromKey(LC405_SoundKey.button_appear);
        hero!.State.Set(0, "curious", loop: true);
        var isOpen = false;
        await Task.WhenAll(choices.OrderBy(static choice => choice.Position.X).Select(async (choice, i) =>
        {
            await Pause(i * AppearAnimationInterval);
            var (place, way, piece) = (choice.Position, Top - choice.Position.Y, choice.Get<LoosePiece>()!);
            (choice.IsSwitchedOn, piece.Enabled) = (true, false);
            choice.SpinBy(360, way / FallingSpeed);
            await choice.MoveTo(place, way / FallingSpeed).From(place + new Vector3(way, way, 0)).Ease(Ease.Linear).Finished(Visit);
            choice.Pulse(new Vector2(1.15f, 0.8f), 0.3f);
            piece.Enabled = true;
            if (isOpen)
                return;
            isOpen = true;
            OpenTurn();
        }));
        hero.State.Set(0, "idle", loop: true);
    }

    /// <summary>What was in the basket jumps back to where it lay.</summary>
    private async Task ComeOut()
    {
        foreach (var button in buttonsInBasket)
        {
            var (place, size) = (button.Position, button.LocalScale);
            (button.Position, button.IsSwitchedOn) = (places[0].Node.Position, true);
            button.ScaleTo(size, JumpSeconds).From(size * 0.5f);
            button.JumpTo(place, 260, JumpSeconds);
            await Pause(AppearAnimationInterval);
        }
        await Pause(JumpSeconds);
    }
}
