namespace Tovana.Modules.Birthdays;

/// <summary>Birthdays with a cake and candles. Whoever derives from it says whose they are.</summary>
public abstract class BirthdayScene : Lecture
{
    private const float CakeY = -250, BoxX = 560, Short = 0.95f, BesideLong = 0.6f, Long = 1.08f;
    private const int Ten = 10;

    /// <summary>Candles of all colours.</summary>
    protected const string Mixed = "mixed";

    private static readonly string[] s_colors = ["blue", "red", "green", "orange", "purple", "yellow", "pink", "brown"];

    /// <summary>Who has a birthday, the guests, the place, the age, the colours of icing, cloth and candles, and the key of the task. Whoever wears a tall hat is smaller.</summary>
    protected sealed record Birthday(SkeletonData Main, SkeletonData[] Guests, Backdrop Where, int Age, uint Icing, uint Cloth, string Candle, string Narration, bool HasParty = true, float Height = 580);

    protected abstract IReadOnlyList<Birthday> Birthdays { get; }

    /// <param name="numbers">The keys of each number on the way.</param>
    /// <param name="guides">The keys of the line with which each tells where the candles are.</param>
    /// <param name="clears">The keys of what is said when a cake has as many candles as there are years.</param>
    protected void AddBirthdays<TEntry, TShare>(LectureScene<TEntry, TShare, StageBase> scene, NumberedKeys numbers, NumberedKeys guides, NumberedKeys clears)
        where TEntry : EntryBase<StageBase>, new()
        where TShare : ShareData, new()
    {
        foreach (var day in Birthdays)
            scene.Stage<BirthdayStage>(stage =>
            {
                (stage.numbers, stage.guides, stage.clears) = (numbers, guides, clears);
                Fill(stage, day);
            });
    }

    private static void Fill(BirthdayStage stage, Birthday day)
    {
        day.Where.AddTo(stage.Node);
        (stage.narration, stage.hasParty) = (day.Narration, day.HasParty);
        var (tens, ones) = (day.Age / Ten, day.Age % Ten);
        // So tall that one sees the face above the candles, and that no jump takes the head behind the marks.
        stage.main = stage.Node.Figure(day.Main, new(0, -170), height: day.Height, order: 5);
        stage.guests = [.. day.Guests.Select((guest, i) => stage.Node.Figure(guest, new(i == 0 ? -390 : 390, -190), height: 430, order: 6))];
        stage.Node.Picture(BirthdayTable.Cloth(Color.Rgb(day.Cloth)), new(0, -420), 360, order: 10);
        var cake = stage.Node.Picture(BirthdayTable.Cake(Color.Rgb(day.Icing)), new(0, CakeY), 420, order: 20).Node;
        stage.cake = cake;
        stage.Node.Picture(BirthdayTable.Ribbon, new(590, -90), 330, order: 7);
        stage.age = stage.Node.Picture(BirthdayTable.Balloon(Color.Rgb(day.Icing)), new(590, 180), 290, order: 8).Node;
        stage.age.Words($"{day.Age}", new(0, 22), 150, Color.Rgb(day.Icing).Darker(0.25f), order: 9);
        if (tens == 0)
        {
            stage.boxes = [Box(stage.Node, cake, 1, ones, spare: 0, new(-BoxX, -400), Short, day.Candle, BirthdayTable.Candles(ones))];
            return;
        }
        // Long candles stand behind, short ones before them. One more of each waits in its box, so that the child has to know when to stop.
        Vector2[] back = [.. Arrange.Row(tens, 120).Select(static at => at + new Vector2(0, BirthdayTable.Top + 42))], front = [.. Arrange.Row(ones, 104).Select(static at => at + new Vector2(0, BirthdayTable.Top - 30))];
        stage.boxes =
        [
            Box(stage.Node, cake, Ten, tens, spare: 1, new(-BoxX, -400), Long, day.Candle, back),
            Box(stage.Node, cake, 1, ones, spare: 1, new(BoxX, -400), BesideLong, day.Candle, front),
        ];
    }

    private static CandleBox Box(Node stage, Node cake, int worth, int needed, int spare, Vector2 at, float size, string color, Vector2[] places)
    {
        var box = stage.Picture(BirthdayTable.CandleBox, at, 190, order: 30).Node;
        if (spare > 0)
            box.Words($"{worth}", new(-58, 2), 78, Colors.Ink, order: 60);
        var icing = new Node($"place for {worth}", cake);
        icing.Area(new(BirthdayTable.CakeWidth, BirthdayTable.CakeHeight));
        var place = icing.Add<DropPlace>(place => (place.Room, place.Spot) = (needed, i => places[i] - new Vector2(0, 40)));
        LoosePiece[] candles = [.. Enumerable.Range(1, needed + spare).Select(i => CandleOf(stage, color, $"candle {worth}.{i}", at + new Vector2(spare > 0 ? 62 : 0, -40), size, 31 + i + (worth == 1 ? 12 : 0)))];
        place.Takes = piece => candles.Contains(piece);
        return new(worth, needed, candles, place, box);
    }

    private static LoosePiece CandleOf(Node stage, string color, string name, Vector2 at, float size, int order)
    {
        var candle = stage.Figure(Things.CandleFigure, at, size, order);
        candle.Skeleton.SetSkin(color == Mixed ? s_colors[order % s_colors.Length] : color);
        candle.State.Set(0, "default", loop: true);
        candle.Node.Name = name;
        candle.Node.Area(new(170, 230 * MathF.Max(1, size)), new(0, 80 * size));
        return candle.Node.Add<Candle>();
    }
}
