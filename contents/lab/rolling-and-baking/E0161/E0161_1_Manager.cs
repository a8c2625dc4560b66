using Tovana.Contents.Exp.E0161.Scripts;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E0161;

/// <summary>Three things may wake papa bear. The child tries them all, in any order.</summary>
public sealed class E0161_1_Manager : FennikExpStage, IKnowsNextMoves
{
    private const float Hidden = -860, Shown = -400;

    /// <summary>The cards to choose from; card i belongs to try i.</summary>
    public Node[] slots = [];
    public Node slotRoot = null!;
    public E0161_1_DirectionBase[] selectionDirection = [];

    /// <summary>Who has brought the things, and says what has come of each.</summary>
    public Node profileImg = null!;

    private int _choice = -1;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteract: true } ? []
        : _choice >= 0 ? selectionDirection[_choice].NextMoves()
        : slots.Where(static slot => slot.IsActive).Select(static slot => new Move.Tap(slot));

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E0161_SoundKey.BGM001);
        await Say(E0161_SoundKey.bear_1_1);
        await Say(E0161_SoundKey.bi_7);
        var task = E0161_SoundKey.green_01;
        while (slots.Any(static slot => slot.IsSwitchedOn))
        {
            await Offer(task);
            await Try(selectionDirection[_choice]);
            task = E0161_SoundKey.bi_5;
        }
        await Say(E0161_SoundKey.bi_8);
        expShare.SetNextStageProgress();
        await PlayVideo_1(HeavyPapa.SleepsOn);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        slotRoot.LocalPosition = new(0, Hidden, 0);
        foreach (var (i, slot) in slots.Index())
            WhenTapped(slot, () => Choose(i));
    }

    private async Task Offer(string task)
    {
        _choice = -1;
        SoundLoader.PlaySfxFromKey(E0161_SoundKey.maptile);
        slotRoot.MoveLocalYTo(Shown, 0.5f).Ease(Ease.OutBack);
        await Say(task);
        OpenTurn();
        await Wait.Until(() => _choice >= 0, Visit);
        Interact!.CanInteract = false;
        slotRoot.MoveLocalYTo(Hidden, 0.4f).Ease(Ease.InBack);
        await Pause(0.5f);
        slots[_choice].IsSwitchedOn = false;
    }

    private void Choose(int slot)
    {
        if (_choice >= 0)
            return;
        _choice = slot;
        SoundLoader.PlaySfxFromKey(E0161_SoundKey.waterpop);
        slots[slot].Pulse(1.15f);
    }

    private async Task Try(E0161_1_DirectionBase direction)
    {
        direction.Show();
        await Say(direction.Task);
        OpenTurn();
        ShowNextMove(Visit).Forget();
        await direction.StartDirection(Visit);
        Interact!.CanInteract = false;
        Hit();
        direction.Hide();
        profileImg.Pulse(1.1f);
        await Say(direction.Comment);
        await Pause(0.5f);
    }
}
