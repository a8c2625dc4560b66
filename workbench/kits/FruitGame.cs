/*
 * Runs a small game of two rounds on the workbench's table. Show builds the data with its stages
 * and puts the game on the same node; Init then registers the states and starts them with the game
 * itself as listener. The On... methods are what the listener does: they show and hide things and
 * tell the player what happens. Those that return a task from Tell finish only when its pause is
 * over.
 */
using Data = Tovana.Modules.Common.Trovik.Data;

namespace Tovana.SchoolDebug.Kits;

/// <summary>Find the fruit: a game that is always in one of its states.</summary>
internal sealed class FruitGame : MainBase, IStateListenerBase
{
    private KitStage _table = null!;

    /// <summary>
    /// Found on the game's own node, which works because Show adds the game to the node that holds
    /// the data.
    /// </summary>
    internal Data Stages => Node.Get<Data>()!;

    public static void Show(KitStage stage)
    {
        var data = stage.Table.Add<Data>(data =>
        {
            (data.useMindSet, data.useHandGuide, data.thinkInterval, data.particle) = (false, false, 4, stage.Table.Effect(Particles.Stars));
            // The fruit must come first among the names, as many as the number says: one in the
            // first round, two in the second.
            data.stages = [Ask(1, "red apple", "teapot", "soccer ball"), Ask(2, "banana", "strawberry", "hammer")];
        });
        // The table is handed over while the game is added, since every message goes through it.
        var game = data.Node.Add<FruitGame>(own => own._table = stage);
        stage.Button("hold", game.PauseStateMachine);
        stage.Button("go on", game.ResumeStateMachine);

        Stage Ask(int fruit, params string[] things)
        {
            // Each stage starts switched off, so both can lie in the same place; OnAppeared
            // switches on the current one.
            var own = new Node("stage", stage.Table, active: false).Add<Stage>(own => own.requiredCorrect = fruit);
            own.items = [.. things.Select((name, i) =>
            {
                var thing = own.Node.Picture(Pictures.Get(name), new((i - 1) * 330, 0), 230).Node;
                thing.Area(new(230));
                // With fruit = 2, banana and strawberry (0 and 1) are correct and the hammer (2)
                // is not. The same number is the stage's requiredCorrect, so the two agree.
                return thing.Add<Item>(item => (item.type, item.floating) = (i < fruit ? Item.ItemType.Correct : Item.ItemType.Incorrect, true));
            })];
            return own;
        }
    }

    public Task OnIntro() => Tell("Which of these can be eaten?", 1.5f);

    public Task OnAppeared()
    {
        Stages.currStage.Node.IsSwitchedOn = true;
        return Tell("Touch the fruit!", Stages.delayAfterAppearItems);
    }

    /// <summary>
    /// A found fruit vanishes after the stars have been set off at its place, while a wrong thing
    /// only shakes its head and stays.
    /// </summary>
    public Task OnInteractWithCorrect(Item item)
    {
        Stages.PlayParticle(item.Node.Position.AsVector2());
        item.Node.IsSwitchedOn = false;
        return Tell("Right!", 0.5f);
    }

    public Task OnInteractWithIncorrect(Item item)
    {
        item.Node.SayNo();
        return Tell("That can't be eaten.", 0.5f);
    }

    public void OnThought() => _table.Text = "Which one is a fruit?";

    public void OnOutOfTouched() => _table.Text = "Touch one of the things.";

    public Task OnEndStage() => Tell("All found!", Stages.delayAfterAllClear);

    /// <summary>
    /// Hides the stage just finished, so it has to run while currStage still points to that one.
    /// </summary>
    public Task OnMoveNextStage()
    {
        Stages.currStage.Node.IsSwitchedOn = false;
        return Task.CompletedTask;
    }

    public void OnEndLecture() => _table.Text = "That was the game.";

    /// <summary>
    /// The machine is started last, when all states and the listener are in place.
    /// </summary>
    protected override void Init()
    {
        AddState<FruitStates.Intro>();
        AddState<FruitStates.EnterStage>();
        AddState<FruitStates.Interaction>();
        AddState<FruitStates.ExitStage>();
        AddState<FruitStates.EndLecture>();
        SetListener(this);
        StartStateMachine();
    }

    /// <summary>
    /// The text changes at once; only the returned task takes the given seconds, and it is tied to
    /// the game's lifetime.
    /// </summary>
    private Task Tell(string text, float seconds)
    {
        _table.Text = text;
        return Wait.Seconds(seconds, Lifetime.Token);
    }
}
