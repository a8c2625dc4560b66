namespace Tovana.Contents.Math.Comparing;

/// <summary>Two plants grow by what the child gives them: water, plant food and sun. Pests eat of them, but nobody has to let them.</summary>
public abstract class GrowStage : CompareStage
{
    protected const float Breath = 0.5f;

    public PlantSpot first = null!, second = null!;

    /// <summary>All that is on the board, and the board itself.</summary>
    public GardenHelp[] helps = [];
    public Node board = null!;
    public RainCloud cloud = null!;

    /// <summary>The keys of what is said when a pest has eaten of the first or the second plant.</summary>
    public string firstEaten = "", secondEaten = "";

    private bool _isEating;

    /// <summary>Nothing is wrong here: the hand brings what helps, and never a pest.</summary>
    protected override bool IsAllRight => true;

    protected override bool IsDone => !Array.Exists(helps, static help => help.Grows && help.IsLeft);

    protected override async Task Run()
    {
        foreach (var spot in new[] { first, second })
            spot.Plant.Popped += () => SoundLoader.PlaySfxFromKey(_isEating ? "" : "Grow");
        await Arrive();
        Listen(helps);
        board.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(GardenHelp_SoundKey.Board);
        await board.MoveLocalYTo(board.LocalPosition.Y, 0.5f).From(board.LocalPosition.Y - 400).Ease(Ease.OutBack).Finished(Visit);
        GiveTask(task);
        ShowStep();
    }

    protected override void OnCreate() => board.IsSwitchedOn = false;

    /// <summary>From the first word to the rain, and what comes of it.</summary>
    protected abstract Task Arrive();

    /// <summary>Lets a plant have one step or one fruit more, or one less.</summary>
    protected abstract Task Change(GrowingPlant plant, int by);

    /// <summary>Does to a plant what it is there for.</summary>
    protected Task Work(GardenHelp help, GrowingPlant plant)
    {
        _isEating = !help.Grows;
        return help.Work(plant, () => Change(plant, help.Grows ? 1 : -1));
    }

    protected override void OnDropped(Drop drop)
    {
        wrong = drop.Piece is GardenHelp { Grows: true } ? GardenHelp_SoundKey.Enough : GardenHelp_SoundKey.NothingToEat;
        base.OnDropped(drop);
    }

    protected override async Task OnSettled(LoosePiece piece)
    {
        CloseTurn();
        Board.CloseUp([.. helps.Where(static help => help.IsLeft)]);
        var (help, spot) = ((GardenHelp)piece, (PlantSpot)piece.Place!);
        await Work(help, spot.Plant);
        if (!help.Grows)
        {
            await Say(spot == first ? firstEaten : secondEaten);
            await Pause(Breath);
        }
        if (!IsDone)
            ReopenTurn();
        await Tell();
    }
}
