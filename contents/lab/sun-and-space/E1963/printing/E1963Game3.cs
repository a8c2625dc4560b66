using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Exp.E1963;

/// <summary>A rover prints stones of moon dust, and lets them fall into the gaps of a wall that guards the base.</summary>
public sealed class E1963Game3 : ColumnStage
{
    private const float PrintSeconds = 0.5f, FlightSeconds = 1.2f, FallSeconds = 1, PraiseSeconds = 0.8f;
    private const int StoneOrder = 20;

    /// <summary>The key of what is said when the wall is closed.</summary>
    public string clear = "";
    public SkeletonRenderer dozo = null!;

    /// <summary>Comes flying from space when the wall is closed, and bounces off it.</summary>
    public Node meteor = null!;
    public Vector2 meteorHits;
    public ParticleSystem clearEffect = null!;

    public E1963Game3() => (moving, stumble, countsAll) = (E1963_SoundKey.TileMove, E1963_SoundKey.Fail, true);

    protected override bool KeepsMistakes => false;

    protected override float StepSeconds => 2;

    protected override bool AsksEachTime => true;

    protected override string WhyNot => Fault == ColumnFault.GapsLeft && codingController.HasNoFrame() ? E1963_SoundKey.NoFrame
        : Fault == ColumnFault.ColumnFull && PrintsTooEarly ? E1963_SoundKey.MoveFirst
        : base.WhyNot;

    /// <summary>Whether the printer begins where the wall has no gap, and doesn't move on before it prints.</summary>
    private bool PrintsTooEarly => columns.heights[start] == columns.rows && Commands.FirstOrDefault()?.Command is not Direction;

    protected override Node MakePiece() => Node.Picture(WallPictures.Stone, default, WallPictures.Cell.Y, StoneOrder).Node;

    protected override async Task Release(CancellationToken run)
    {
        SoundLoader.PlaySfxFromKey(E1963_SoundKey.Printer);
        mover.PunchScale(new Vector2(0.06f, -0.1f), PrintSeconds);
        await Wait.Seconds(PrintSeconds, run);
    }

    protected override void Land(Node piece)
    {
        SoundLoader.PlaySfxFromKey(E1963_SoundKey.Wall);
        piece.Pulse(1.08f, 0.25f);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        meteor.IsSwitchedOn = false;
    }

    protected override Task Fail()
    {
        dozo.State.PlayOnce("wrong");
        // Whoever bumps into something has been heard already.
        if (Fault == ColumnFault.GapsLeft)
            SoundLoader.PlaySfxFromKey(stumble);
        return base.Fail();
    }

    protected override async Task Succeed()
    {
        dozo.State.Set(0, "cheer", loop: true);
        SoundLoader.PlaySfxFromKey(E1963_SoundKey.GameClear);
        clearEffect.PlayOnce(columns.Node.Position);
        await Bounce();
        await Say(clear);
        await Pause(PraiseSeconds);
        CompleteStage();
    }

    private async Task Bounce()
    {
        meteor.IsSwitchedOn = true;
        meteor.SpinBy(-540, FlightSeconds + FallSeconds);
        await meteor.MoveLocalTo(meteorHits, FlightSeconds).Ease(Ease.InQuad).Finished(Visit);
        SoundLoader.PlaySfxFromKey(E1963_SoundKey.Plonk);
        columns.Node.ShakePlace(new Vector2(6, 0));
        await meteor.JumpTo(meteor.Position + new Vector3(-420, -260, 0), 160, FallSeconds).Finished(Visit);
        meteor.IsSwitchedOn = false;
    }
}
