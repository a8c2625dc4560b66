namespace Tovana.Contents.Math.MN415;

/// <summary>A robot sleeps until its heart is full of pictures of one number, and until somebody pushes its button.</summary>
public sealed class MN415_Stage : StageBase
{
    private const float WholeSize = 0.5f, LookSeconds = 0.8f, SignSeconds = 1, BeatSeconds = 0.7f, DanceSeconds = 3;

    /// <summary>Beside the heart pictures are larger, so that all can be counted.</summary>
    private const float Beside = 1.35f;

    private static readonly string[] s_tasks = [MN415_SoundKey.kr_mn415_na_01_b, MN415_SoundKey.kr_mn415_na_02_b, MN415_SoundKey.kr_mn415_na_03_b, MN415_SoundKey.kr_mn415_na_04_b];

    /// <summary>The robot with its heart; near at first, so that only the heart is seen.</summary>
    public Node near = null!;
    public SkeletonRenderer robot = null!;
    public SpriteRenderer robotHeart = null!;
    public DropPlace[] dragSlots = [];
    public LoosePiece[] items = [];

    /// <summary>For each item the key of what it shows.</summary>
    public string[] names = [];
    public PushButton powerButton = null!;
    public int number;

    /// <summary>Shows the number that the heart needs.</summary>
    public NumberSign sign = null!;

    /// <summary>The room darkens when the robot begins to dance.</summary>
    public ShowLight light = null!;

    /// <summary>Where the robot stands when all of it is seen.</summary>
    public Vector2 whole;

    private bool _isPushed;
    private Vector3 _near;

    protected override bool CountsSlips => true;
    protected override bool RingsAtEnd => true;

    protected override async Task Run()
    {
        foreach (var item in items)
        {
            item.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MN415_SoundKey.mn415_object_tap_1);
            item.Dropped += Judge;
        }
        WhenTapped(sign.Node, () =>
        {
            sign.Node.Pulse();
            SoundLoader.PlayFromKey(MN415_SoundKey.Sign.Of(number));
        });
        // Many want to put the number itself into the heart.
        StaysHere(sign.Node, MN415_SoundKey.Sign.Of(number));
        powerButton.Pushed += () => _isPushed = true;
        if (IsFirstStage)
        {
            // First one sees who has such a heart.
            await Say(MN415_SoundKey.Asleep);
            near.ScaleTo(1, LookSeconds).Ease(Ease.InOutQuad);
            await near.MoveLocalTo(_near, LookSeconds).Ease(Ease.InOutQuad).Finished(Visit);
        }
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MN415_SoundKey.mn415_object_appear_6);
        sign.Node.PopUp();
        await Pause(SignSeconds);
        foreach (var item in items)
            item.Node.ScaleTo(Beside, 0.6f).Ease(Ease.OutBack);
        GiveTask(s_tasks[Index]);
        ShowHow();
    }

    protected override void OnCreate()
    {
        robot.State.Set(0, "sleep", loop: true);
        powerButton.Node.IsSwitchedOn = sign.Node.IsSwitchedOn = false;
        _near = near.LocalPosition;
        if (IsFirstStage)
            (near.LocalScale, near.LocalPosition) = (new(WholeSize), new(whole, 0));
        foreach (var item in items)
            item.Node.LocalScale = default;
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        if (powerButton.Node.IsSwitchedOn && HandGuideUtils.Click(shareData?.HandGuide, powerButton.Node.Position) is { } hand)
            await hand.SequenceToUniTask(token);
        else
            await Hint(token);
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MN415_SoundKey.mn415_retry_5);
            MissAndReply(drop.Place is null ? MN415_SoundKey.BesideHeart : MN415_SoundKey.HoleTaken).Forget();
            return;
        }
        Hit();
        Interact!.CanInteract = false;
        Fill(drop.Piece).Forget();
    }

    private async Task Fill(LoosePiece item)
    {
        SoundLoader.PlaySfxFromKey(MN415_SoundKey.mn415_object_drop_2);
        item.Node.ScaleTo(1, 0.2f);
        await Pause(0.25f);
        item.Node.Parent = near;
        item.Node.Pulse(1.15f);
        SoundLoader.PlaySfxFromKey(MN415_SoundKey.mn415_done_2);
        Node.Effect(Particles.Twinkle, order: 60).PlayOnce(item.Node.Position);
        await Pause(0.5f);
        await Say(names[Array.IndexOf(items, item)]);
        var filled = dragSlots.Count(static slot => !slot.IsFree);
        robotHeart.Sprite = new Sprite(Heart.Filled(filled)) { PixelsPerUnit = robotHeart.Sprite!.PixelsPerUnit };
        SoundLoader.PlaySfxFromKey(MN415_SoundKey.mn415_heart_fill_6);
        if (filled < items.Length)
            ReopenTurn();
        else
            await WakeUp();
    }

    private async Task WakeUp()
    {
        await Pause(0.6f);
        // First one sees that it beats again.
        foreach (var part in items.Select(static item => item.Node).Append(robotHeart.Node))
            part.Pulse(1.08f, BeatSeconds, 2);
        await Pause(BeatSeconds * 2);
        near.ScaleTo(WholeSize, 0.5f).Ease(Ease.InOutQuad);
        near.MoveLocalTo(new Vector3(whole, 0), 0.5f).Ease(Ease.InOutQuad);
        sign.Node.ExFadeActive(false, 0.5f);
        await Pause(0.5f);
        robot.State.Set(0, "idle", loop: true);
        await Say(MN415_SoundKey.mn415_robot_wake_5);
        await Say(MN415_SoundKey.Robot.Of(number));
        SoundLoader.PlaySfxFromKey(MN415_SoundKey.mn415_heart_full_4);
        powerButton.Node.PopUp();
        GiveTask(IsFirstStage ? MN415_SoundKey.kr_mn415_na_05_b : MN415_SoundKey.Push.Of(number));
        await Wait.Until(() => _isPushed, Visit);
        Hit();
        Interact!.CanInteract = false;
        await Say(MN415_SoundKey.mn415_heart_click2_3);
        await Pause(0.75f);
        powerButton.Node.ExFadeActive(false, 0.5f);
        SoundLoader.PlaySfxFromKey(MN415_SoundKey.mn415_robot_move_4);
        robot.State.Set(0, "dance", loop: true);
        await Pause(1);
        light.ShineOn(robot.Node.Position);
        SoundLoader.PlaySfxFromKey(MN415_SoundKey.mn415_robot_move_1);
        await Pause(DanceSeconds);
        Node.Effect(Particles.Confetti, order: 60).PlayOnce();
        await CompleteStage(MN415_SoundKey.mn415_clear_4);
    }
}
