namespace Tovana.Contents.Exp;

/// <summary>An animal of the farm, held by its feet. A scene takes [SoundsOf(typeof(FarmAnimal))].</summary>
public sealed class FarmAnimal : Component
{
    private const float LeastHabit = 3, MostHabit = 8;

    private float _untilHabit;

    public FarmKind Kind { get; private set; } = null!;

    public SkeletonRenderer Figure { get; private set; } = null!;

    /// <param name="look">Where it isn't the one that all lectures know.</param>
    public static FarmAnimal Add(Node parent, FarmKind kind, Vector2 feet, float size = 1, int order = 0, SkeletonData? look = null)
    {
        var figure = parent.Figure(look ?? Animals.Get(kind.Name), feet, order: order, height: kind.Height * size);
        figure.Node.Area(kind.Area.Size * size, kind.Area.Center * size);
        return figure.Node.Add<FarmAnimal>(animal => (animal.Kind, animal.Figure) = (kind, figure));
    }

    /// <summary>It can be heard. Gives for how many seconds.</summary>
    public float Call() => SoundLoader.PlaySfxFromKey(Kind.Calls.ExPick());

    /// <summary>Answers somebody: moves and calls. Gives how many seconds that takes.</summary>
    public float Answer(string animation = "correct")
    {
        Call();
        return Figure.State.PlayOnce(animation).Duration;
    }

    protected override void OnCreate() => _untilHabit = Game.Random.Range(LeastHabit, MostHabit);

    protected override void OnUpdate()
    {
        if ((_untilHabit -= Game.Clock.Step) > 0)
            return;
        _untilHabit = Game.Random.Range(LeastHabit, MostHabit);
        if (Figure.State.Current()?.Is("idle") == true)
            Figure.State.PlayOnce(Kind.Habit);
    }
}
