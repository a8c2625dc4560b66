namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>
/// Somebody who hops helps to put two groups together and to split a whole, with a smaller number and a larger one. Whoever derives from it
/// says who that is, where, and with what.
/// </summary>
public abstract class HopsScene : JoiningScene
{
    private const float ThingSize = 84, HeroHeight = 220, TotalY = 345;
    private const int ThingOrder = 30, HeroOrder = 60;

    private static readonly Type[] s_kinds = [typeof(AddStage), typeof(PullStage), typeof(CutStage)];

    /// <summary>The smaller whole; the larger one is its neighbour.</summary>
    protected abstract int Smaller { get; }

    protected abstract SkeletonData Hero { get; }
    protected abstract Picture Thing { get; }
    /// <summary>Where things are added, pulled together and split, first the smaller number, then the larger one.</summary>
    protected abstract Backdrop[] Places { get; }

    /// <summary>The colour of what the things lie on.</summary>
    protected abstract Color Ground { get; }

    /// <summary>What grows or stands on both sides of a field, in the order of the places.</summary>
    protected abstract string[] Sides { get; }

    /// <summary>The colour of the land around it.</summary>
    protected virtual Color Land => Color.Rgb(0x8CCB62);

    /// <summary>The keys of what is said before adding, pulling, adding freely and cutting: the story, and the task.</summary>
    protected abstract (string Story, string Task)[] Lines { get; }

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Smaller);

    public override IEnumerable<string> Sums => new[] { Smaller, Smaller + 1 }.SelectMany(static whole =>
        Enumerable.Range(0, whole + 1).SelectMany(first => new[] { $"{first} + {whole - first} = {whole}", $"{whole} = {first} + {whole - first}" }));

    protected override void Build()
    {
        var scene = Begin(Ground.Lighter(0.4f));
        foreach (var whole in new[] { Smaller, Smaller + 1 })
        {
            scene.Stage<AddStage>(stage => Add(stage, whole, [whole / 2, whole - (whole / 2)], Lines[0]));
            scene.Stage<PullStage>(stage => Pull(stage, whole));
        }
        foreach (var whole in new[] { Smaller, Smaller + 1 })
        {
            // Both groups get something.
            scene.Stage<AddStage>(stage => Add(stage, whole, [whole - 1, whole - 1], Lines[2]));
            scene.Stage<CutStage>(stage => Cut(stage, whole));
        }
    }

    private void Add(AddStage stage, int whole, int[] room, (string, string) lines)
    {
        const float Side = 345;
        Furnish(stage, whole, lines, tagY: -165, Side);
        (stage.room, stage.isInTurn) = (room, room.Sum() == whole);
        (stage.atOnce, stage.next) = (stage.isInTurn ? 3 : 2, Hops_SoundKey.Next);
        stage.Node.Figure(Hero, new(0, -440), height: HeroHeight, order: HeroOrder);
        var sides = new[] { -Side, Side };
        foreach (var x in sides)
            stage.Node.Picture(Field(640, 350), new(x, 95), 350, TableOrder);
        stage.things = [.. sides.Select((x, i) => Things(stage, Arrange.Rows(room[i], room[i] > 10 ? 4 : 2, new(room[i] > 10 ? 112 : 118, room[i] > 10 ? 80 : 120)), new(x, 95), room[i] > 10 ? 74 : 100))];
        stage.buttons = [.. sides.Select((x, i) => AddButton(stage.Node, Thing, PartColors[i], new(x, -355)))];
    }

    private void Pull(PullStage stage, int whole)
    {
        Furnish(stage, whole, Lines[1], tagY: -210, 470);
        stage.Node.Picture(Field(1340, 400), new(0, 70), 400, TableOrder);
        stage.first = whole / 2;
        var sides = new[] { (Count: stage.first, X: -420f), (Count: whole - stage.first, X: 420f) };
        stage.things = [.. sides.SelectMany(side => Things(stage, Arrange.Rows(side.Count, 3, new(98, 100)), new(side.X, 70), ThingSize))];
        stage.middle = [.. Arrange.Rows(whole, 3, new(92, 100)).Select(static at => at + new Vector2(0, 70))];
        foreach (var (i, tag) in stage.tags.Index())
            tag.Show(sides[i].Count);
        stage.hero = AddHero(stage, new(0, -330));
    }

    private void Cut(CutStage stage, int whole)
    {
        Furnish(stage, whole, Lines[3], tagY: -250, 470);
        stage.Node.Picture(Field(1240, 400), new(0, 0), 400, TableOrder);
        stage.things = Things(stage, Arrange.Rows(whole, 3, new(140, 115)), default, ThingSize);
        stage.places = [.. Arrange.Row(4, 270).Select(at =>
        {
            var dot = stage.Node.Picture(RoundButton(Colors.Yellow), at + new Vector2(0, 235), 110, PartOrder).Node;
            dot.Area(new(200, 150));
            return dot.Add<DropPlace>(static place => place.Spot = static _ => new(0, -40));
        })];
        stage.line = stage.Node.Picture(s_line, default, 14, PartOrder - 5).Node;
        stage.hero = AddHero(stage, new(0, -400));
    }

    private void Furnish(GroupsStage stage, int whole, (string Story, string Task) lines, float tagY, float side)
    {
        var place = Array.IndexOf(s_kinds, stage.GetType()) + (3 * (whole - Smaller));
        Places[place].AddTo(stage.Node);
        var land = Hill(Land);
        stage.Node.Picture(land, new(0, -540 + (land.Size.Y / 2)), order: 1);
        foreach (var (x, y) in new[] { (-810f, 190f), (830, 150), (-880, -170), (870, -230) })
            stage.Node.Picture(Pictures.Get(Sides[place]), new(x, y), 230, order: 2);
        (stage.whole, stage.story, stage.task, stage.isNew) = (whole, lines.Story, lines.Task, whole == Smaller);
        stage.tags = [CountTag.Add(stage.Node, Thing, new(-side, tagY), TrayOrder), CountTag.Add(stage.Node, Thing, new(side, tagY), TrayOrder)];
        stage.total = CountTag.Add(stage.Node, null, new(0, TotalY), TrayOrder);
    }

    private LoosePiece AddHero(GroupsStage stage, Vector2 feet)
    {
        var hero = stage.Node.Figure(Hero, feet, height: HeroHeight, order: HeroOrder).Node;
        hero.Area(new(200, HeroHeight + 20), new(0, HeroHeight / 2));
        return hero.Add<LoosePiece>();
    }

    private Node[] Things(GroupsStage stage, Vector2[] places, Vector2 middle, float size) =>
        [.. places.Select(at => stage.Node.Picture(Thing, middle + at, size, ThingOrder).Node)];

    private Picture Field(float width, float height) => Picture.Draw($"field {width} {height} {Ground}", width, height, p =>
    {
        p.Solid(Craft.Box(0, 0, width - 12, height - 12, 120), Ground, 12);
        p.Fill(Craft.Box(0, 4, width - 50, height - 50, 100), Ground.Lighter(0.25f));
    });

    /// <summary>Land that rises far enough for a whole field to lie on it.</summary>
    private static Picture Hill(Color color) => Picture.Draw($"land below a field {color}", 2400, 880, p =>
    {
        var hill = Shape.Draw(static o => o.Move(-1200, -440).Line(-1200, 340).Curve(-600, 436, 600, 436, 1200, 340).Line(1200, -440).Close());
        p.Fill(hill, color.Lighter(0.3f));
        p.Fill(hill.Move(0, -14), color);
        for (var i = 0; i < 26; i++)
        {
            var (x, y) = (-1150 + (i * 92), -410 + (i * 157 % 720));
            p.Stroke(Shape.Draw(o => o.Move(x - 12, y + 18).Line(x, y).Line(x + 3, y + 24)), color.Darker(0.1f), 6);
        }
    });

    private static readonly Picture s_line = Picture.Draw("line of a hop", 1, 14, static p => p.Fill(Shape.Box(new(-0.5f, -7, 1, 14)), Colors.Red));
}
