namespace Tovana.Stock;

/// <summary>Figures in the places where children meet them, in their true sizes beside each other: "meetings", "meetings farm".</summary>
internal static class MeetingSheet
{
    private static readonly (string Name, Func<Backdrop> Place, (string Name, float X, float Y, string Movement)[] Figures)[] s_meetings =
    [
        ("farm", static () => Backdrops.FarmYard, [("cow", -560, -300, "walk"), ("horse", -180, -260, "idle"), ("sheep", 160, -330, "eat"), ("pig", 420, -400, "idle"), ("goat", 640, -280, "walk"), ("chicken", -340, -440, "eat"), ("chick", -170, -450, "walk"), ("dog", 60, -460, "sit"), ("cat", 700, -460, "sit"), ("duck", -720, -440, "walk")]),
        ("zoo", static () => Backdrops.Park, [("elephant", -560, -300, "idle"), ("giraffe", -140, -280, "walk"), ("lion", 200, -330, "idle"), ("tiger", 560, -300, "walk"), ("bear", -400, -450, "sit"), ("zebra", 640, -460, "eat"), ("rabbit", 60, -460, "idle"), ("owl", 330, -470, "idle")]),
        ("snow", static () => Backdrops.SnowField, [("penguin", -520, -320, "walk"), ("penguin", -330, -380, "correct"), ("reindeer", 60, -300, "run"), ("snowman", 440, -330, "greeting"), ("rabbit", 680, -420, "walk")]),
        ("sea", static () => Backdrops.UnderWater, [("whale", -420, 120, "swim"), ("shark", 360, 160, "swim"), ("fish", -560, -240, "swim"), ("blue fish", -200, -130, "idle"), ("turtle", 200, -200, "swim"), ("squid", 620, -320, "swim"), ("sea horse", -620, -40, "idle"), ("pink sea horse", 460, -180, "swim")]),
        ("garden", static () => Backdrops.Garden, [("butterfly", -560, 40, "fly"), ("bee", -200, 100, "fly"), ("dragonfly", 220, 60, "fly"), ("ladybug", -420, -400, "walk"), ("ant", -120, -420, "walk"), ("beetle", 160, -400, "fly"), ("bird", 520, -300, "idle"), ("fairy", 700, -380, "talk")]),
        ("street", static () => Backdrops.Road, [("bus", -560, -300, "move"), ("car", -60, -300, "move"), ("truck", 400, -300, "move"), ("taxi", -300, -470, "open"), ("fire engine", 160, -480, "move"), ("police car", 640, -480, "idle")]),
        ("railway", static () => Backdrops.RailwayStation, [("wagon", -480, -380, "move"), ("train", 0, -380, "move"), ("shopkeeper", 520, -380, "greeting")]),
        ("space", static () => Backdrops.Space, [("rocket", -420, -260, "up"), ("flying saucer", 300, 0, "idle"), ("robot", 620, -420, "greeting")]),
    ];

    public static Picture Draw(string[] words) => PictureSheet.Grid(
        [.. s_meetings.Where(meeting => words.Length == 0 || words.Contains(meeting.Name))],
        static (p, meeting, area) => p.Within(Shape.Box(area), p => p.At(Matrix3x2.CreateScale(area.Width / 1920) * Matrix3x2.CreateTranslation(area.Center), p =>
        {
            p.Draw(meeting.Place().ToPicture(), Rect.Around(Vector2.Zero, new(Backdrop.Width, Backdrop.Height)));
            foreach (var (name, x, y, movement) in meeting.Figures.OrderByDescending(static figure => figure.Y))
            {
                var figure = Animals.Names.Contains(name) ? Animals.Get(name) : Vehicles.Names.Contains(name) ? Vehicles.Get(name) : Guests.Get(name);
                CastSheet.Pose(p, figure, movement, figure.FindAnimation(movement)!.Length * 0.3f, new(x, y, 0, 0), 1);
            }
        })),
        static meeting => meeting.Name,
        columns: 2,
        cell: words.Length == 0 ? 1100 : 1900,
        shape: 0.5625f);
}
