namespace Tovana.Contents.Coding.C0664;

/// <summary>The drone cleans a wet window, and one with spots. Vezez tells what it does, and shows the blocks for it.</summary>
public sealed class C0664_Tutorial : StageBase
{
    private const float UpSeconds = 1, SweepSeconds = 1, SignSize = 150, Apart = 160, SignX = -250, SignY = 330;
    private const int SignOrder = 80;

    /// <summary>The drone.</summary>
    public SkeletonRenderer pawn = null!;
    public SkeletonRenderer guideCharacter = null!;

    /// <summary>A wet one, and one with spots above it.</summary>
    public IReadOnlyList<C0664_Object> windows = [];

    public override void ActivateStage()
    {
        base.ActivateStage();
        Game.Screen.MainCamera!.GoTo(new(Vector2.Zero, Seconds: 0));
    }

    protected override async Task Run()
    {
        await FlyUp();
        await Tell(C0664_SoundKey.kr_c0664_po_04_radio, () => Work(windows[0], isSpray: false), Things.WindowWiper());
        await Tell(C0664_SoundKey.kr_c0664_po_05_radio, FlyUp, Things.Button(Symbol.Up, Colors.Blue));
        await Tell(C0664_SoundKey.kr_c0664_po_06_radio, SprayAndWipe, Things.SprayBottle(), Things.WindowWiper());
        pawn.State.Set(0, "clear", loop: true);
        guideCharacter.State.Set(0, "clear", loop: true);
        await Say(C0664_SoundKey.kr_com_pc_20);
        await Pause(1);
        await Say(C0664_SoundKey.kr_c0664_po_07_2);
        CompleteStage();
    }

    /// <summary>Says what comes next, and the signs of its blocks are there until it is done.</summary>
    private async Task Tell(string line, Func<Task> show, params Picture[] signs)
    {
        var lift = guideCharacter.Node.Parent!;
        Node[] shown = [.. signs.Select((sign, i) => lift.Picture(sign.InBubble(i == signs.Length - 1 ? 0.7f : 0), new(SignX - ((signs.Length - 1 - i) * Apart), SignY), SignSize, SignOrder).Node)];
        foreach (var sign in shown)
            sign.PopUp();
        await Say(line);
        await show();
        foreach (var sign in shown)
            sign.Destroy();
    }

    private async Task SprayAndWipe()
    {
        await Work(windows[1], isSpray: true);
        await Work(windows[1], isSpray: false);
    }

    private async Task FlyUp()
    {
        pawn.State.Set(0, "move", loop: true);
        await pawn.Node.MoveBy(new(0, TowerPictures.Floor), UpSeconds).Ease(Ease.InOutQuad).Finished(Visit).Heard(C0664_SoundKey.PawnMoveUp);
        pawn.State.Set(0, "idle", loop: true);
    }

    private async Task Work(C0664_Object window, bool isSpray)
    {
        var after = isSpray ? C0664_Object.C0664WindowState.Bubble : C0664_Object.C0664WindowState.Clear;
        window.coat.Begin(TowerPictures.Coat(after));
        pawn.Sweep(window, isSpray, SweepSeconds);
        await Pause(2 * SweepSeconds).Heard(isSpray ? C0664_SoundKey.PawnSpray : C0664_SoundKey.PawnCleaner);
        window.CurrentState = after;
        pawn.State.Set(0, "idle", loop: true);
    }
}
