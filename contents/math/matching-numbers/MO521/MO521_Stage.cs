namespace Tovana.Contents.Math.MO521.Scripts;

/// <summary>A head has lost its body. The child finds the one that makes the number with it among those that a belt brings.</summary>
public sealed class MO521_Stage : CustomShareDataStage<MO521_ShareData>
{
    private const float Above = 600, BeltSeconds = 1.3f, DanceSeconds = 1.8f;

    private static readonly string[] s_praise = [MO521_SoundKey.Right1, MO521_SoundKey.Right2, MO521_SoundKey.Right3];

    public Belt conveyor = null!;
    public MO521_SelectionRobot[] selectionRobots = [];
    public MO521_SelectionRobot correctRobot = null!;

    /// <summary>The loose head, and the bubble with the number that both parts make.</summary>
    public Node robotHead = null!, speech = null!;

    /// <summary>The number on the head.</summary>
    public int head;

    /// <summary>What the head hangs on.</summary>
    public Node crane = null!;

    /// <summary>How far the robots still have to ride.</summary>
    public float way;

    /// <summary>The keys of the task and of the sum.</summary>
    public string task = "", sum = "";

    /// <summary>So long the dwarf shakes his head, and the robot, too.</summary>
    protected override float SecondsAfterMistake => 1;

    protected override async Task Run()
    {
        customShareData.guide.State.Set(0, "idle", loop: true);
        if (IsFirstStage)
        {
            // One sees the head come.
            await Pause(0.8f);
            SoundLoader.PlayFromKey(MO521_SoundKey.kr_mo521_na3_01);
        }
        SoundLoader.PlaySfxFromKey(MO521_SoundKey.c0362_12_plantsgrow_02);
        robotHead.MoveBy(new(0, -Above), 0.35f);
        await Pause(0.35f);
        robotHead.Pulse(1.1f, 1, 2);
        await Pause(2);
        SoundLoader.PlaySfxFromKey(MO521_SoundKey.mo521_conveyor);
        await conveyor.Run(-way, BeltSeconds);
        speech.PopUp(1);
        customShareData.guide.State.Set(0, "curious", loop: true);
        Light(true);
        TellAndAsk(IsFirstStage ? MO521_SoundKey.kr_mo521_na3_02 : "", task, robotHead, speech);
        var sums = selectionRobots.ToDictionary(static robot => robot.Node, robot => MO521_SoundKey.Makes.Of(head + robot.number));
        await Find([.. sums.Keys], robot => robot == correctRobot.Node, robot => sums[robot], _ =>
        {
            SoundLoader.PlaySfxFromKey(MO521_SoundKey.c0361_12_blockfail);
            customShareData.guide.State.PlayOnce("wrong", then: "curious");
            SoundLoader.PlaySfxFromKey(MO521_SoundKey.fail_cha);
            SwellForHelp(correctRobot.Node);
        });
        Light(false);
        await Mend();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        robotHead.LocalPosition += new Vector3(0, Above, 0);
        speech.LocalScale = default;
        // Whoever brings the head to a body has chosen that one. Only the dwarf puts it on.
        foreach (var part in selectionRobots.SelectMany(static robot => new[] { robot.Node, robot.neck }))
            part.Add<DropPlace>(static place => place.Takes = static _ => false);
        robotHead.Add<LoosePiece>().Dropped += drop =>
            Array.Find(selectionRobots, robot => drop.Place?.Node == robot.Node || drop.Place?.Node == robot.neck)?.Node.Get<ClickableObject>()?.OnPointerClick(new());
    }

    private void Light(bool isOn) => Array.ForEach(selectionRobots, robot => robot.Light(isOn));

    private async Task Mend()
    {
        SoundLoader.PlaySfxFromKey(MO521_SoundKey.d0262_04_smalldown);
        customShareData.guide.State.PlayOnce("correct");
        customShareData.particle.PlayOnce(correctRobot.plate.Position);
        var praise = Say(s_praise[Index % s_praise.Length]);
        foreach (var other in selectionRobots.Where(robot => robot != correctRobot))
        {
            other.Node.ExFadeTo(0, 1);
            // It steps back.
            other.Node.ScaleTo(0.85f, 1);
        }
        var (robot, middle) = (correctRobot.Node, robotHead.Position.X);
        robot.MoveXTo(middle, 1);
        await Pause(1);
        var neck = new Vector2(middle, robot.Position.Y + MO521_SelectionRobot.Neck.Y);
        robotHead.MoveTo(neck, 0.8f).Ease(Ease.InQuad);
        await Pause(0.8f);
        SoundLoader.PlaySfxFromKey(MO521_SoundKey.assemble);
        customShareData.particle.PlayOnce(new(neck, 0));
        robotHead.SetParent(robot);
        crane.SetParent(Node);
        crane.MoveBy(new(0, Above), 0.6f).Ease(Ease.InQuad);
        await praise;
        await Explain(sum, robotHead, correctRobot.plate, speech);
        SoundLoader.PlaySfxFromKey(Index % 2 == 0 ? MO521_SoundKey.mo523_10_robotsuccess01 : MO521_SoundKey.mo523_10_robotsuccess02);
        customShareData.guide.State.Set(0, "clear", loop: true);
        robot.JumpTo(robot.Position, 70, 1.6f, hops: 3);
        robot.PunchTurn(9, 1.6f, 6);
        await RingOut(MO521_SoundKey.mn401_02_stageclear, IsLastStage ? 0 : DanceSeconds);
    }
}
