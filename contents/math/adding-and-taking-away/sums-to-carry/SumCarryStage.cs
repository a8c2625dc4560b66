using Tovana.Modules.Asking;

namespace Tovana.Contents.Math.SumsToCarry;

/// <summary>The child takes everybody who has a sum to the place with the answer.</summary>
public abstract class SumCarryStage : AskingStage
{
    public CarriedSum[] carried = [];

    /// <summary>Places with numbers.</summary>
    public DropPlace[] places = [];
    public ParticleSystem clear = null!;

    protected override async Task Run()
    {
        await Pause(0.4f);
        await Arrive();
        await Explain(task, [.. carried.Select(static one => one.formula.Node), .. places.Select(static place => place.Node)]);
        if (IsFirstStage)
            await ShowNextMove(Visit);
        OpenTurn();
    }

    protected override void OnCreate()
    {
        foreach (var one in carried)
        {
            one.formula.Ask(one.formula.Parts.Count - 1);
            one.piece.Dropped += drop => Judge(one, drop);
        }
    }

    /// <summary>They come.</summary>
    protected abstract Task Arrive();

    protected abstract void PlayWrong(CarriedSum one);

    /// <summary>One of them has found its place; ends when the next may be carried.</summary>
    protected abstract Task Welcome(CarriedSum one, DropPlace place);

    /// <summary>All have found theirs.</summary>
    protected abstract Task Celebrate();

    /// <summary>Whether nobody else has to be carried.</summary>
    protected virtual bool IsOver => Array.TrueForAll(carried, static one => one.piece.Place is not null);

    private void Judge(CarriedSum one, Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            Land(one, drop.Place!).Forget();
            return;
        }
        PlayWrong(one);
        MissAndHelp();
    }

    private async Task Land(CarriedSum one, DropPlace place)
    {
        Interact!.CanInteract = false;
        place.Node.Pulse(1.15f);
        Burst(place.Node);
        one.formula.Show(one.formula.Parts.Count - 1);
        await Welcome(one, place);
        if (!IsOver)
        {
            Interact.CanInteract = true;
            return;
        }
        CloseTurn();
        clear.PlayOnce();
        await Celebrate();
        CompleteStage();
    }
}
