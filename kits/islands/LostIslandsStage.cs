namespace Tovana.Modules.Islands;

/// <summary>
/// Some islands in a row have lost their numbers: the child brings them, one after the other. Where fog lies it sees only what comes before.
/// </summary>
public abstract class LostIslandsStage : StageBase
{
    private const float TravelSeconds = 0.7f, BackSeconds = 3, SeenFirst = 2000, FogSeconds = 2.5f, FloatSeconds = 2, HopSeconds = 0.5f, LeaveSeconds = 0.5f, AboveHero = 330, SecondsApart = 1.5f, SecondsToSee = 2.5f;
    private const int Rockets = 2;

    public IslandRow islands = null!;

    /// <summary>Floats down to where a number was found.</summary>
    public IslandHero hero = null!;
    public NumberTray tray = null!;

    /// <summary>The numbers that are missing, in the order in which they are asked for.</summary>
    public int[] asked = [];

    private int _found;

    /// <summary>The keys of a number that is brought, of a wrong one, of somebody who comes down, of fog, and of the end.</summary>
    protected abstract (string Place, string Wrong, string Land, string Fog, string Clear) Sounds { get; }

    /// <summary>The key of the question; said again to a child who hesitates.</summary>
    protected abstract string QuestionKey { get; }

    /// <summary>The keys of what is said when fog comes up between two questions, and of the question then.</summary>
    protected abstract (string Story, string Task) Fog { get; }

    /// <summary>The key of what is said where a number is brought to an island that isn't asked for yet.</summary>
    protected abstract string LaterKey { get; }

    /// <summary>The key of what is said of every second mistake with the same number. After the first one the child hears whether it was too big.</summary>
    protected abstract string HintKey { get; }

    /// <summary>The key of what is said when all are found.</summary>
    protected abstract string PraiseKey { get; }

    /// <summary>How long one sees the fog come up before somebody speaks of it.</summary>
    protected virtual float SecondsOfFog => 0;

    /// <summary>Behind the last island there is nothing that fog could hide.</summary>
    protected bool IsInFog => asked[_found] < islands.Last && IsFoggy(asked[_found]);

    protected override bool CountsSlips => true;

    /// <summary>Whether the number is heard first, and somebody floats down then.</summary>
    protected virtual bool NamesFirst => false;

    private Island Current => islands[asked[_found]];

    private float Beginning => islands.Islands[0].Node.Position.X;

    protected override async Task Run()
    {
        await Task.WhenAll(Introduce(), SpreadFog() ? Pause(FogSeconds) : Task.CompletedTask);
        Ask();
        GiveTask(QuestionKey);
        await Find(QuestionKey);
        while (++_found < asked.Length)
        {
            if (hero.Node.IsSwitchedOn)
                hero.Node.ExFadeActive(false, LeaveSeconds);
            await TravelTo(Current.Node.Position.X, TravelSeconds);
            Ask();
            var task = QuestionKey;
            if (SpreadFog())
            {
                await Pause(SecondsOfFog);
                TellAndAsk(Fog.Story, task = Fog.Task);
            }
            await Find(task);
        }
        await Finish();
    }

    protected override void OnCreate()
    {
        hero.Node.IsSwitchedOn = false;
        foreach (var number in asked)
            islands[number].Number.Show("");
        var camera = Game.Screen.MainCamera!.Node;
        // First one sees how long the row is.
        camera.Position = camera.Position with { X = IsFirstStage ? Beginning + SeenFirst : Current.Node.Position.X };
    }

    /// <summary>Whether fog lies behind this island while its number is asked for.</summary>
    protected abstract bool IsFoggy(int number);

    /// <summary>What is offered beside the right number.</summary>
    protected abstract IEnumerable<int> OthersThan(int right);

    /// <summary>What is said before the first question.</summary>
    protected virtual Task Introduce() => Task.CompletedTask;

    /// <summary>The view flies back to the beginning of the row, and from there to the first island that has lost its number.</summary>
    /// <param name="row">The key of what is said of the row.</param>
    /// <param name="lost">The key of what is said of the lost numbers.</param>
    /// <param name="seconds">How long it flies to that island.</param>
    protected async Task ShowRow(string row, string lost, float seconds)
    {
        await Pause(0.5f);
        await Task.WhenAll(TravelTo(Beginning, BackSeconds), Say(row));
        await Task.WhenAll(TravelTo(Current.Node.Position.X, seconds), Say(lost));
    }

    private Task TravelTo(float x, float seconds) => Game.Screen.MainCamera!.GoTo(new(new(x, 0), Seconds: seconds)).Finished(Visit);

    private void Ask()
    {
        Current.Number.Ask();
        Current.Sink();
        Current.Number.Node.Pulse(1.5f, 0.5f, 2);
        Current.Node.Area(new(300, 320));
        tray.Offer(asked[_found], OthersThan(asked[_found]), Current.Node);
    }

    /// <summary>True when fog has come up.</summary>
    private bool SpreadFog()
    {
        var wasClear = !islands.Islands.Any(static island => island.IsCovered);
        foreach (var (place, island) in islands.Islands.Index())
            if (island.IsCovered != (IsInFog && islands.NumberOf(place) > asked[_found]))
                island.Cover(!island.IsCovered).Forget();
        if (!wasClear || !IsInFog)
            return false;
        SoundLoader.PlaySfxFromKey(Sounds.Fog);
        return true;
    }

    private void LiftFog()
    {
        foreach (var island in islands.Islands.Where(static island => island.IsCovered))
            island.Cover(isCovered: false).Forget();
    }

    private async Task Find(string task)
    {
        var later = islands.Islands.Where(static island => island.IsCovered || island.Number.Text.Length == 0).Select(static island => island.Node);
        tray.Take(await Find(tray.Cards, tray.IsRight, tray.Reasons(later, LaterKey, HintKey), react: _ => SoundLoader.PlaySfxFromKey(Sounds.Wrong), task: task));
        SoundLoader.PlaySfxFromKey(Sounds.Place);
        await Pause(0.3f);
        tray.Node.IsSwitchedOn = false;
        Current.Number.Show(asked[_found]);
        Node.Effect(Particles.Stars, order: 50).PlayOnce(Current.Node.Position);
        // Nobody finds an island in the fog. With the last number it lifts.
        var isLast = _found == asked.Length - 1;
        if (isLast)
            LiftFog();
        var named = SayNumber(asked[_found], Current.Number);
        if (NamesFirst)
            await named;
        await Task.WhenAll(named, isLast || !IsInFog ? Land() : Task.CompletedTask);
    }

    private async Task Land()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Land);
        await Task.WhenAll(hero.Parachute(Current.Landing.Position, FloatSeconds), Rejoice());
        Current.Sink();
        hero.Figure.State.PlayOnce("correct");
        await Pause(HopSeconds);
    }

    /// <summary>Still in the air, as soon as the number is said.</summary>
    private async Task Rejoice()
    {
        await Pause(0.5f);
        await SoundLoader.Quiet(Visit);
        await Pause(hero.Figure.CallInTurn(Cry.Joy));
    }

    /// <summary>Whether the rockets wait until the praise is over.</summary>
    protected virtual bool PraisesFirst => false;

    private async Task Finish()
    {
        hero.Figure.State.Set(0, "clear", loop: true);
        var praised = Say(PraiseKey);
        if (PraisesFirst)
            await praised;
        await Task.WhenAll(praised, LetRocketsBurst());
        CompleteStage();
    }

    private async Task LetRocketsBurst()
    {
        for (var i = 0; i < Rockets; i++)
        {
            await Pause(SecondsApart);
            Node.Effect(Particles.Firework, order: 50).PlayOnce(hero.Node.Position + new Vector3(0, AboveHero, 0));
            SoundLoader.PlaySfxFromKey(Sounds.Clear);
        }
        await Pause(SecondsToSee);
    }
}
