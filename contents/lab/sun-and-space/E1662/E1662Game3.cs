namespace Tovana.Contents.Exp.E1662;

/// <summary>The child builds the cleaner with the tool that it has chosen. There is just one part at a time, so the place is all that the child has to find.</summary>
public sealed class E1662Game3 : PartStage
{
    public const float Size = 1.2f;
    private const int PartOrder = 31, ToolOrder = 33;
    private const float JoySeconds = 4, BreathSeconds = 0.5f, LookSeconds = 1, TrySeconds = 1.5f, RiseSeconds = 1, Rise = 60, Growth = 1.1f;

    /// <summary>So far the arm for one large tool slides up before it gets that.</summary>
    private const float ArmRise = 50;

    /// <summary>Where its body is when the whole of it, with its tool, is in the middle.</summary>
    private const float Middle = -110;

    private static readonly Vector2 s_middle = new(0, CleanerParts.Height / 2);

    private readonly List<PartPlace> _tool = [];
    private PartPlace _engine = null!, _arm = null!, _wings = null!;

    /// <summary>Where the next part lies.</summary>
    public Vector2 bench;
    public SkeletonRenderer dodu = null!;
    public ChosenTool chosen = null!;
    public ParticleSystem clearEffect = null!;

    protected override PartSounds Sounds { get; } = new(E1662_SoundKey.SelectTouch, E1662_SoundKey.Reset, E1662_SoundKey.Wheel, E1662_SoundKey.GameClear);

    protected override float BreakSeconds => 1;

    /// <summary>One more of the same comes at once.</summary>
    protected override float SeeSeconds => _tool.Exists(static part => part.Pieces.Count > 0) && !HasTool ? 0 : LookSeconds;

    private bool HasTool => _tool.TrueForAll(static part => part.Pieces.Count > 0);

    protected override void OnCreate()
    {
        _engine = Ask(CleanerParts.Engine, CleanerParts.EngineAt, E1662_SoundKey.Pong4, E1662_SoundKey.EngineRuns);
        _arm = Ask(CleanerParts.ArmFor(chosen.Kind), CleanerParts.ArmAt, E1662_SoundKey.Pong5);
        foreach (var (look, at, angle, question) in ToolParts())
        {
            var place = Ask(look, CleanerParts.ToolAt + at, question);
            place.Node.LocalAngles = new(0, 0, angle);
            _tool.Add(place);
        }
        if (chosen.Kind is not SpaceTool.Pads)
            foreach (var part in _tool.Append(_arm))
                part.Node.LocalPosition -= new Vector3(0, ArmRise, 0);
        _wings = Ask(CleanerParts.Wings, CleanerParts.WingsAt, E1662_SoundKey.Pong7);
        hi = E1662_SoundKey.Pong3;
        base.OnCreate();
        foreach (var choice in choices)
            choice.Get<LoosePiece>()!.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1662_SoundKey.SelectTouch);
    }

    protected override async Task Come()
    {
        SoundLoader.PlayBgm(E1662_SoundKey.BGM009);
        await base.Come();
        await Pause(BreathSeconds + LookSeconds);
    }

    protected override Task Prepare(PartPlace place) => place == _wings ? TryTool() : place == _tool[0] && chosen.Kind is not SpaceTool.Pads ? RaiseArm() : Task.CompletedTask;

    protected override Task Complete(PartPlace place)
    {
        if (place == _engine)
            SoundLoader.PlaySfxFromKey(E1662_SoundKey.Engine);
        return Task.CompletedTask;
    }

    protected override async Task Enjoy()
    {
        await Pause(LookSeconds);
        hero.Node.MoveBy(new(Middle - hero.Node.LocalPosition.X, Rise), RiseSeconds).Ease(Ease.InOutSine);
        await hero.Node.ScaleTo(hero.Node.LocalScale * Growth, RiseSeconds).Ease(Ease.InOutSine).Finished(Visit);
        await Say(chosen.Kind switch { SpaceTool.Net => E1662_SoundKey.Leo1, SpaceTool.Tongs => E1662_SoundKey.Leo2, _ => E1662_SoundKey.Leo3 });
        await Pause(BreathSeconds);
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        clearEffect.PlayOnce();
        dodu.State.Set(0, "cheer", loop: true);
        await Pause(JoySeconds);
    }

    /// <summary>A cleaner without an engine stays where it is.</summary>
    protected override void Act(string animation) => dodu.State.PlayOnce(animation);

    private Task RaiseArm() => Task.WhenAll(_tool.Append(_arm).Select(part => part.Node.MoveLocalYTo(part.Node.LocalPosition.Y + ArmRise, RiseSeconds).Finished(Visit)));

    /// <summary>From now on the tool can move.</summary>
    private Task TryTool()
    {
        _tool.ForEach(static part => part.Node.IsSwitchedOn = false);
        var tool = CatchingTool.Add(hero.Bone("body"), chosen.Kind, s_middle + CleanerParts.ToolAt, 1, ToolOrder);
        SoundLoader.PlaySfxFromKey(chosen.Sound);
        return Task.WhenAll(tool.Try(Visit), Pause(TrySeconds));
    }

    private PartPlace Ask(Picture look, Vector2 at, string question, string praise = "")
    {
        var place = PartPlace.On(hero, "body", look, s_middle + at, look.Size.Y, PartOrder);
        Offer(new(place, question, praise), bench, 0, (look, null));
        return place;
    }

    /// <summary>A net and tongs are one piece; there are three pads.</summary>
    private IEnumerable<(Picture Look, Vector2 At, float Angle, string Question)> ToolParts()
    {
        if (chosen.Kind is not SpaceTool.Pads)
            return [(ToolLooks.PictureOf(chosen.Kind), ToolLooks.MiddleOf(chosen.Kind), 0, chosen.Kind is SpaceTool.Net ? E1662_SoundKey.Pong6 : E1662_SoundKey.Pong11)];
        return ToolLooks.Of(SpaceTool.Pads).Zip([E1662_SoundKey.Pong16, E1662_SoundKey.SecondPad, E1662_SoundKey.ThirdPad], static (pad, question) =>
            (pad.Look, pad.Joint + Vector2.Transform(pad.Middle, Matrix3x2.CreateRotation(pad.Closed * MathF.PI / 180)), pad.Closed, question));
    }
}
