namespace Tovana.Contents.Math.MM528.Scripts;

/// <summary>In December there is a tree, too. All that hung on it falls down, and the child hangs it up again.</summary>
public sealed class MM528_TreeStage : MM528_Stage
{
    private const float DropSeconds = 0.7f, LookSeconds = 2, SlideSeconds = 0.5f, BeforeThanks = 1.5f;

    private static readonly Vector2 s_down = new(0, -900);
    private static readonly Vector3 s_aside = new(1200, 0, 0);

    /// <summary>The page with the tree.</summary>
    public Node quizPanel = null!;

    /// <summary>What hangs on the tree, and its place there.</summary>
    public (LoosePiece Thing, Node Place)[] ornaments = [];

    protected override bool CountsSlips => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        quizPanel.IsSwitchedOn = false;
        foreach (var (thing, _) in ornaments)
            thing.Dropped += Judge;
    }

    protected override async Task GoOn()
    {
        var beside = ornaments.Select(static ornament => ornament.Thing.Node.LocalPosition).ToArray();
        foreach (var (thing, place) in ornaments)
            thing.Node.LocalPosition = place.LocalPosition;
        PopUp(quizPanel);
        await Pause(1);
        DropAll();
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(MM528_SoundKey.blink);
        foreach (var (_, place) in ornaments)
            place.Pulse(1.2f, 1, times: 2);
        await Task.WhenAll(Say(MM528_SoundKey.narr_33), Pause(2 * LookSeconds));
        SoundLoader.PlaySfxFromKey(MM528_SoundKey.slide);
        foreach (var (i, (thing, _)) in ornaments.Index())
        {
            thing.Node.LocalPosition = beside[i] + s_aside;
            thing.Node.MoveLocalTo(beside[i], SlideSeconds).Ease(Ease.OutQuad);
        }
        await Pause(SlideSeconds);
        NoReactionGuide?.SetInterval(Hesitation.Long);
        Ask(MM528_SoundKey.narr_34);
        ShowStep();
        await Wait.Until(() => Array.TrueForAll(ornaments, static ornament => ornament.Thing.Place is not null), Visit);
        CloseTurn();
        await Pause(BeforeThanks);
        await Say(MM528_SoundKey.narr_35);
    }

    /// <summary>All things burst off their places.</summary>
    private void DropAll()
    {
        SoundLoader.PlaySfxFromKey(MM528_SoundKey.boom);
        friend.State.PlayOnce("surprise");
        foreach (var (thing, place) in ornaments)
        {
            Node.Effect(Particles.Puff, order: 90).PlayOnce(place.Position);
            thing.Node.MoveBy(s_down, DropSeconds).Ease(Ease.InQuad);
        }
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            SoundLoader.PlaySfxFromKey(MM528_SoundKey.success);
            friend.State.PlayOnce("correct");
            ((MM528_ShareData)shareData!).successParticle.PlayOnce(drop.Place!.Node.Position);
            SoundLoader.PlayFromKey(MM528_SoundKey.narr_43);
        }
        else
        {
            drop.Piece.Node.ShakeTurn(8);
            MissAndHelp(MM528_SoundKey.fail, friend, drop.Place is null ? "" : MM528_SoundKey.OtherShape);
        }
    }
}
