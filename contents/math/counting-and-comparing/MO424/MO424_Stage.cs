using Tovana.Modules.Maps;

namespace Tovana.Contents.Math.MO424.Scripts;

/// <summary>The child finds the door whose dice make the number that the hero needs, and he walks on.</summary>
public sealed class MO424_Stage : AskingStage, IKnowsNextMoves
{
    private const float BeforeDoor = 235;

    public MO424_DiceDoor[] doors = [];
    public SkeletonRenderer hero = null!;

    /// <summary>What he thinks of: the number of his door.</summary>
    public Node bubble = null!;

    public int answer;

    /// <summary>Where the way up or down begins.</summary>
    public float firstLegX;

    /// <summary>The key of the sum.</summary>
    public string sum = "";

    protected override IEnumerable<Node> Choices => doors.Select(static door => door.Node);

    private MO424_DiceDoor Answer => doors.First(door => door.Number == answer);

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        foreach (var door in doors)
            WhenTapped(door.Node, () => (door == Answer ? ClearStage(door) : Fail(door)).Forget());
        Begin().Forget();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? [new Move.Tap(Answer.Node)] : [];

    protected override void OnCreate()
    {
        bubble.IsSwitchedOn = false;
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (new(0, 0, camera.Node.Position.Z), Screen.Height / 2);
    }

    private async Task Begin()
    {
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MO424_SoundKey.c0761_cloth4_3);
        PopUp(bubble);
        await Pause(0.5f);
        await Explain(task, [bubble, .. Choices]);
        OpenTurn();
    }

    private Task Fail(MO424_DiceDoor door)
    {
        SoundLoader.PlaySfxFromKey(MO424_SoundKey.mm501_wrongtouch_3);
        hero.State.PlayOnce("wrong");
        door.Node.ShakePlace(new(18, 0), 0.6f);
        return TryAgain(Answer.Node, MO424_SoundKey.kr_3m_pc_03_02);
    }

    private async Task ClearStage(MO424_DiceDoor door)
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MO424_SoundKey.C0562_outro_3);
        hero.State.Set(0, "correct", loop: true);
        foreach (var other in doors.Where(other => other != door))
            other.HideDice();
        await Pause(0.6f);
        await Say(MO424_SoundKey.kr_3m_pc_08_01);
        await Explain(sum, [.. door.Dice, bubble]);
        await Pause(0.3f);
        bubble.IsSwitchedOn = false;
        await WalkTo(door);
        SoundLoader.PlaySfxFromKey(MO424_SoundKey.ld402_01_open);
        door.Open();
        hero.State.Set(0, "correct", loop: true);
        await Pause(0.8f);
        Node.Effect(Particles.Clear, order: 50).PlayOnce(door.Node.Position);
        await Say(MO424_SoundKey.mn607_07_marimba_02);
        await Pause(0.5f);
        CompleteStage();
    }

    private async Task WalkTo(MO424_DiceDoor door)
    {
        var (start, goal) = (hero.Node.LocalPosition, door.Node.LocalPosition);
        if (door.Target == MO424_DiceDoor.Arrow.RIGHT)
        {
            await Walk(new(goal.X - BeforeDoor, start.Y));
            return;
        }
        await Walk(new(firstLegX, start.Y));
        await Walk(new(firstLegX, goal.Y + (door.Target == MO424_DiceDoor.Arrow.UP ? -BeforeDoor : BeforeDoor / 2)));
    }

    private Task Walk(Vector2 to) => hero.Walk(to, MO424_SoundKey.c0161_09_footstep, Visit);
}
