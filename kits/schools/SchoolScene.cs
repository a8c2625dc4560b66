namespace Tovana.Modules.Schools;

/// <summary>Waters that lie side by side, with a school of fish in each. Whoever derives from it says which, and how many.</summary>
public abstract class SchoolScene : Lecture
{
    private const float SlideSeconds = 2, FishWidth = 112, FishHeight = 96, FewLarger = 1.35f, ButtonsY = -400, ButtonsApart = 300, TenSize = 330, LargeTenSize = 440, FishInTen = 0.57f, LooseWidth = 266;
    private const int Ten = 10;

    /// <summary>A fish is held below its middle.</summary>
    private const float FishMiddle = -25;

    /// <summary>Three, four and three: ten that fill a bubble.</summary>
    private static readonly Vector2[] s_ten = [.. new[] { 3, 4, 3 }.SelectMany(static (count, row) => Arrange.Row(count, 72).Select(at => at + new Vector2(0, ((1 - row) * 72) + FishMiddle)))];

    /// <summary>Where a finger finds a fish, so that it can count them.</summary>
    private static readonly Vector2 s_reach = new(130, 115);

    private static readonly ParticleSettings s_fewBubbles = Particles.Bubbles with { Duration = 0.4f, Rate = 14, Area = new(80, 0) };

    /// <summary>The time of day, the kinds of fish, how many they are, and the numbers to choose from.</summary>
    protected sealed record Water(Daytime Time, string[] Kinds, int Count, int[] Answers);

    protected abstract IReadOnlyList<Water> Waters { get; }

    protected abstract SchoolSounds Keys { get; }

    /// <summary>Whether each ten swims in a bubble of its own.</summary>
    protected virtual bool TensAreTogether => false;

    /// <summary>How the next water comes.</summary>
    protected virtual Ease SlideEase => Ease.Linear;

    public override IEnumerable<int> Numbers => TensAreTogether ? Enumerable.Range(1, 9).Concat(Waters.Select(static water => water.Count)) : Enumerable.Range(1, Waters.Max(static water => water.Count));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Slides(SlideSeconds, SlideEase);
        foreach (var (index, water) in Waters.Index())
            scene.Stage<SchoolStage>(stage =>
            {
                stage.Node.LocalPosition = new(index * Backdrop.Width, 0, 0);
                Backdrops.UnderWater.At(water.Time).AddTo(stage.Node);
                (stage.sounds, stage.isCountedByTouch) = (Keys, !TensAreTogether);
                stage.water = new("water", stage.Node);
                stage.water.Area(new(Backdrop.Width, Backdrop.Height));
                if (TensAreTogether)
                    Together(stage, water);
                else
                    Scattered(stage, water);
                stage.buttons = [.. Game.Current.Random.Shuffle(water.Answers).Zip(Arrange.Row(3, ButtonsApart), (number, at) => Button(stage.Node, number, at + new Vector2(0, ButtonsY)))];
                stage.burst = stage.Node.Add<PlavoParticleComponentPool>(pool => pool.prefab = stage.Node.Effect(s_fewBubbles, order: 60));
            });
    }

    private static void Scattered(SchoolStage stage, Water water)
    {
        stage.fishes = [.. Enumerable.Range(0, water.Count).Select(i => Fish(stage.Node, water.Kinds[i % water.Kinds.Length], Somewhere(i, water.Count)))];
        foreach (var fish in stage.fishes)
        {
            fish.Node.Area(s_reach, new(0, -FishMiddle));
            if (water.Count < 20)
                fish.Node.LocalScale = new(FewLarger);
        }
        stage.bubbles = [.. new Vector2[] { new(-820, 260), new(840, 200), new(770, -110), new(-760, -120) }.Select(at => stage.Node.Picture(Bubble, at, 150, order: 5)).Select(Pale)];
    }

    /// <summary>So that nobody takes it for an answer.</summary>
    private static Node Pale(SpriteRenderer bubble)
    {
        bubble.Color = Color.White.WithAlpha(0.45f);
        return bubble.Node;
    }

    /// <summary>Each ten in a large bubble, and the others beside them.</summary>
    private static void Together(SchoolStage stage, Water water)
    {
        var (tens, ones) = (water.Count / Ten, water.Count % Ten);
        var size = tens < 3 ? LargeTenSize : TenSize;
        var bubbles = Arrange.Row(tens, size + 30).Select(at => at + new Vector2(ones > 0 ? -LooseWidth / 2 : 0, 75)).ToArray();
        stage.bubbles = [.. bubbles.Select(at => stage.Node.Picture(Bubble, at, size, order: 5).Node)];
        var (rightOfThem, larger) = (bubbles[^1].X + (size / 2) + 80, size / TenSize);
        stage.fishes = [.. Enumerable.Range(0, water.Count).Select(i =>
        {
            var isLoose = i >= tens * Ten;
            var at = isLoose
                ? new Vector2(rightOfThem + ((i % Ten) % 2 * 130), bubbles[0].Y + FishMiddle + ((((ones - 1) / 2 / 2f) - (i % Ten / 2)) * 125))
                : bubbles[i / Ten] + (s_ten[i % Ten] * larger);
            var fish = Fish(stage.Node, water.Kinds[i / Ten % water.Kinds.Length], at);
            fish.Node.LocalScale = new(isLoose ? 1 : FishInTen * larger);
            return fish;
        })];
    }

    /// <summary>In no order that helps to count them, but none behind another.</summary>
    private static Vector2 Somewhere(int i, int count)
    {
        var rows = (int)MathF.Ceiling(count / MathF.Ceiling(MathF.Sqrt(count * 2.2f)));
        var columns = (int)MathF.Ceiling((float)count / rows);
        // Neighbours in the count swim far apart.
        var place = i * (count % 7 == 0 ? 5 : 7) % count;
        var (x, y) = (place % columns, place / columns);
        // All swim below the button that leaves, and whoever is left for the last row in its middle, where no coral hides him.
        var inRow = Math.Min(columns, count - (y * columns));
        return new(((x - ((inRow - 1) / 2f)) * (1240f / columns)) + (y % 2 * 40) - 20, 240 - (y * (430f / MathF.Max(1, rows - 1))) + (x % 2 * 34) - 17);
    }

    private static SkeletonRenderer Fish(Node stage, string kind, Vector2 at)
    {
        var data = Animals.Get(kind);
        return stage.Figure(data, at, MathF.Min(FishWidth / data.Bounds.Width, FishHeight / data.Bounds.Height), order: 10);
    }

    private static NumberBubble Button(Node stage, int number, Vector2 at)
    {
        var node = stage.Picture(Bubble, at, 210, order: 40).Node;
        node.Name = $"number {number}";
        node.Area(new(200));
        node.Words($"{number}", new(0, 3), 110, Colors.Ink, order: 41);
        var glow = node.Picture(Things.Halo(190, 190, 95), default, order: 39);
        glow.Color = Color.White.WithAlpha(0);
        return node.Add<NumberBubble>(button => (button.number, button.glow) = (number, glow));
    }

    private static Picture Bubble { get; } = Picture.Draw("bubble of a school", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(94), Color.Rgb(0xE6F8FF).WithAlpha(0.8f));
        p.Stroke(Shape.Circle(92), Color.White, 7);
        p.Fill(Shape.Ellipse(Rect.Around(new(-40, 50), new(50, 28))), Color.White);
    });
}
