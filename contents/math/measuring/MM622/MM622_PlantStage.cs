namespace Tovana.Contents.Math.MM622.Scripts;

/// <summary>A cucumber and an eggplant grow by what the child gives them. Then they lie on the table, and a ruler tells how long they are.</summary>
public sealed class MM622_PlantStage : AskingStage
{
    private const int GrownByRain = 6;
    private const float CountSeconds = 0.65f, FadeSeconds = 0.6f, Near = 440;

    public MM622_Plant first = null!, second = null!;
    public GardenHelp[] helps = [];
    public RainCloud cloud = null!;

    /// <summary>What one sees first, with the board on which the things for the garden lie, and the table after that.</summary>
    public Node garden = null!, board = null!;
    public MM622_Basket basket = null!;

    /// <summary>The key of what is said when the ruler shall be brought.</summary>
    public string measure = "";

    /// <summary>The child has laid the ruler beside its place: it hears where the zero belongs.</summary>
    private bool _wasAside;

    protected override bool CountsSlips => true;

    /// <summary>Each thing helps each plant.</summary>
    protected override bool IsAllRight => true;

    /// <summary>The view stays near to the end.</summary>
    public override void DeactivateStage()
    {
        Game.Screen.MainCamera!.GoTo(new(Vector2.Zero, Seconds: 0));
        base.DeactivateStage();
    }

    protected override async Task Run()
    {
        foreach (var (plant, other) in new[] { (first, second), (second, first) })
        {
            plant.spot.Plant.Popped += static () => SoundLoader.PlaySfxFromKey(MM622_SoundKey.Grow);
            // The hand helps both in turn.
            plant.spot.Wants = piece => piece is GardenHelp && plant.Length <= other.Length;
        }
        foreach (var help in helps)
        {
            help.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM622_SoundKey.DragTouch);
            help.Dropped += Judge;
            help.Settled += () => Give(help).Forget();
        }
        basket.ruler.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM622_SoundKey.DragTouch);
        basket.ruler.Dropped += Judge;
        basket.ruler.Settled += () => Measure().Forget();
        await Pause(1);
        await Say(MM622_SoundKey.Stage3_Narration1);
        await Rain();
        cloud.Go().Forget();
        board.IsSwitchedOn = true;
        await board.MoveLocalYTo(board.LocalPosition.Y, 0.5f).From(board.LocalPosition.Y - 400).Ease(Ease.OutBack).Finished(Visit);
        GiveTask(task);
        ShowStep();

        async Task Rain()
        {
            await cloud.Come();
            await Task.WhenAll(Grow(first), Grow(second));
        }

        static async Task Grow(MM622_Plant plant)
        {
            await plant.spot.Plant.GrowTo(GrownByRain, 0.3f);
            await plant.Grow();
        }
    }

    protected override void OnCreate()
    {
        foreach (var node in new[] { board, basket.Node, basket.zero, basket.ruler.Node })
            node.IsSwitchedOn = false;
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MM622_SoundKey.ResetPosition);
            MissAndHelp();
            return;
        }
        CloseTurn();
        Hit();
        _wasAside = !basket.IsZeroAtStart;
        if (drop.Piece == basket.ruler)
            SoundLoader.PlaySfxFromKey(MM622_SoundKey.Marimba);
    }

    private async Task Give(GardenHelp help)
    {
        var plant = help.Place == first.spot ? first : second;
        var isLast = !Array.Exists(helps, static help => help.IsLeft);
        await help.Work(plant.spot.Plant, Grow);
        if (isLast)
            await Harvest();

        // The child takes the next thing while the vegetable still grows.
        Task Grow()
        {
            var grown = plant.Grow();
            if (!isLast)
                ReopenTurn();
            return grown;
        }
    }

    private async Task Harvest()
    {
        SoundLoader.PlaySfxFromKey(MM622_SoundKey.Marimba);
        await Explain(MM622_SoundKey.Stage3_Narration4, first.spot.Plant.Fruits[0], second.spot.Plant.Fruits[0]);
        basket.Lay(first, second);
        VaskScreenshotFadeout.From(Node).StartFade(() => (garden.IsSwitchedOn, basket.Node.IsSwitchedOn) = (false, true), fadeDuration: FadeSeconds);
        await Pause(FadeSeconds);
        PopUp(basket.zero, basket.ruler.Node);
        await Pause(0.3f);
        GiveTask(task = measure);
        ShowStep();
    }

    private async Task Measure()
    {
        var camera = Game.Screen.MainCamera!;
        camera.GoTo(new(new(0, 50), Near, Seconds: 0.5f));
        if (_wasAside)
            await Explain(MM622_SoundKey.ZeroAtStart, basket.zero);
        await Tell(MM622_SoundKey.Stage3_Narration7, first, basket.First);
        await Tell(MM622_SoundKey.Stage3_Narration8, second, basket.Second);
        if (first.Length > second.Length)
            await Explain(MM622_SoundKey.Stage3_Narration10, basket.First, basket.Second);
        else
            await Explain(MM622_SoundKey.EggplantLonger, basket.Second, basket.First);
        CompleteStage();
    }

    /// <summary>A line goes down from the end to the ruler, whose marks are counted up to there.</summary>
    private async Task Tell(string question, MM622_Plant plant, Node vegetable)
    {
        await Explain(question, vegetable);
        SoundLoader.PlaySfxFromKey(MM622_SoundKey.Pen);
        basket.Mark(vegetable, plant.Length);
        await basket.Scale.CountTo(plant.Length, CountSeconds, Visit, static number => SpokenNumber.Say(number));
        await Pause(0.6f);
    }
}
