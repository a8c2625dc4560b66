namespace Tovana.Modules.Maps;

/// <summary>A walk through a garden, past bushes with numbers or sums. Whoever derives from it says who walks there, and where to.</summary>
public abstract class BushScene : Lecture
{
    private const float BranchX = -150, RightX = 520, HeroX = -560, HeroHeight = 235;

    /// <param name="Task">The key of the question.</param>
    /// <param name="Sum">The whole sum.</param>
    /// <param name="Surprise">What is behind the right bush.</param>
    /// <param name="Bushes">Where the bushes are, and their signs, which change places from play to play.</param>
    protected sealed record Crossing(string Task, string Sum, Garden Land, Color Leaves, string Blossom, string Surprise, params (Gate.Arrow Way, string Sign)[] Bushes);

    protected abstract IReadOnlyList<Crossing> Crossings { get; }

    protected abstract SkeletonData Hero { get; }

    public sealed override IEnumerable<string> Sums => Crossings.SelectMany(static crossing => crossing.Bushes.Select(bush => Told(crossing, bush.Sign)).Prepend(crossing.Sum)).Distinct();

    /// <summary>All of the garden, and some bushes that one sees in the flight over it.</summary>
    protected void AddWhole(Node stage, params (float X, int Row, string Sign)[] bushes)
    {
        var (land, leaves) = (Crossings[0].Land.Whole(), Crossings[0].Leaves);
        stage.Picture(land, default, order: -20);
        foreach (var (x, row, sign) in bushes)
            Bush.Add(stage, Gate.Arrow.RIGHT, sign, Garden.OnWay(x, row), leaves, Crossings[0].Blossom).Node.LocalScale = new(2);
    }

    protected void AddCrossings<TStage>(LectureScene<BasicEntry, ShareData, StageBase> scene) where TStage : BushStage, new()
    {
        foreach (var crossing in Crossings)
            scene.Stage<TStage>(stage => Furnish(stage, crossing));
    }

    /// <summary>Writes into the bubble what the hero wants to know.</summary>
    protected abstract void WriteQuestion(BushStage stage, string sum);

    private void Furnish(BushStage stage, Crossing crossing)
    {
        // Where three ways part, the hero comes from the middle.
        var hasThreeWays = crossing.Bushes.Length > 2;
        var way = hasThreeWays ? -10 : 120;
        var land = crossing.Land.Part($"crossing {crossing.Bushes.Length} {crossing.Land.Plants[0].Name}", new(BranchX, hasThreeWays ? way : way - 30),
            [new(-1400, way + 60), new(-700, way), new(BranchX, way), new(RightX, way), new(1000, way - 50), new(1400, way - 20)], [new(BranchX + 30, hasThreeWays ? 700 : way), new(BranchX, way), new(BranchX, -300), new(BranchX - 50, -700)]);
        stage.Node.Picture(land, default, order: -20);
        (stage.task, stage.sum, stage.answer, stage.firstLegX) = (crossing.Task, crossing.Sum, int.Parse(crossing.Sum.Split(' ')[^1]), BranchX);
        stage.hero = stage.Node.Figure(Hero, new(HeroX, way - 50), height: HeroHeight, order: 30);
        stage.bubble = new Node("bubble", stage.Node) { LocalPosition = hasThreeWays ? new(-540, 330, 0) : new(-430, 390, 0) };
        WriteQuestion(stage, crossing.Sum);
        var signs = Game.Current.Random.Shuffle(crossing.Bushes.Select(static bush => bush.Sign));
        stage.bushs = [.. crossing.Bushes.Zip(signs, (bush, sign) => Bush.Add(stage.Node, bush.Way, sign, bush.Way switch
        {
            Gate.Arrow.RIGHT => new(RightX, way),
            Gate.Arrow.UP => new(BranchX, 285),
            _ => new(BranchX, -335),
        }, crossing.Leaves, crossing.Blossom, crossing.Surprise, Told(crossing, sign)))];
    }

    /// <summary>What is true of a bush with this sign: "8 + 3 ≠ 20" where twenty is wanted, and "2 + 4 ≠ 5" for a number that isn't the answer.</summary>
    private static string Told(Crossing crossing, string sign) =>
        crossing.Sum.Split(" = ").Contains(sign) ? crossing.Sum
        : sign.Contains('+') ? $"{sign} ≠ {crossing.Sum.Split(' ')[^1]}"
        : $"{crossing.Sum[..crossing.Sum.IndexOf('=')]}≠ {sign}";
}
