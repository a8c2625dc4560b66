namespace Tovana.Contents.Logic.Photos;

/// <summary>A room with photos on its wall, and the one whose photos they are.</summary>
public sealed class Gallery : Component
{
    private const float Floor = -330, Ceiling = 540, Near = 238, BelowPhoto = 65, TravelSeconds = 1.5f, FadeSeconds = 1, HeroHeight = 430, DoorHeight = 390;

    private static readonly Vector2 s_door = new(-560, Floor), s_stand = new(60, -440);

    private static readonly ShapePattern[] s_patterns = [ShapePattern.Dots, ShapePattern.Stripes, ShapePattern.Zigzag];

    private readonly Dictionary<Photo, Node> _papers = [];
    private Doorway _door = null!;
    private Node _room = null!;

    public SkeletonRenderer Hero { get; private set; } = null!;

    public List<Photo> Photos { get; } = [];

    public static Gallery Add(Node parent, SkeletonData hero, Color wall, Color floor)
    {
        var node = new Node("gallery", parent);
        node.Picture(Draw(wall, floor), default, Backdrop.Height, order: 1);
        var room = new Node("room", node);
        room.Picture(Pictures.Get("potted plant"), new(590, Floor + 75), 230, order: 3);
        return node.Add<Gallery>(own =>
        {
            (own._room, own._door) = (room, Doorway.AddDoor(room, s_door, DoorHeight, floor, order: 4));
            own.Hero = room.Figure(hero, s_stand, height: HeroHeight, order: 30);
        });
    }

    /// <summary>Hangs up a photo, whose wall has a paper of its own when one stands before it.</summary>
    public void Hang(Photo photo, Color paper)
    {
        var look = Paper(paper.Lighter(0.8f), s_patterns[Photos.Count % s_patterns.Length]);
        var node = _papers[photo] = Node.Picture(look, new(0, (Ceiling + Floor) / 2), order: 2).Node;
        node.IsSwitchedOn = false;
        Photos.Add(photo);
    }

    /// <summary>The hero comes in and sees what has happened.</summary>
    /// <param name="door">What is heard of the door.</param>
    public async Task Open(string door, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(door);
        await _door.Open();
        await _door.Leave(Hero, s_door - new Vector2(0, 70));
        SoundLoader.PlaySfxFromKey(door);
        _door.Close().Forget();
        await Hero.Go(new(s_stand, 0), Gait.Run, token);
        Hero.State.PlayOnce("surprise");
    }

    /// <summary>Goes near to one photo; all else is out of the way.</summary>
    public Task GoTo(Photo photo, CancellationToken token)
    {
        foreach (var other in Photos)
            other.Node.ExFadeActive(other == photo, FadeSeconds);
        ShowPaper(photo);
        _room.ExFadeActive(false, FadeSeconds);
        var place = photo.Node.Position.AsVector2() - new Vector2(0, BelowPhoto);
        return Game.Screen.MainCamera!.GoTo(new(place, Near, Seconds: TravelSeconds)).Finished(token);
    }

    /// <summary>Shows the whole wall again, and everybody is glad.</summary>
    public async Task Rejoice(CancellationToken token)
    {
        Photos.ForEach(static photo => photo.Node.ExFadeActive(true, FadeSeconds));
        ShowPaper(null);
        _room.ExFadeActive(true, FadeSeconds);
        Hero.State.Set(0, "clear", loop: true);
        await Game.Screen.MainCamera!.GoTo(new(Vector2.Zero, Seconds: TravelSeconds)).Finished(token);
    }

    protected override void OnStart() => _door.Put(Hero);

    private void ShowPaper(Photo? seen)
    {
        foreach (var (photo, paper) in _papers)
            paper.ExFadeActive(photo == seen, FadeSeconds);
    }

    private static Picture Paper(Color color, ShapePattern pattern) => Picture.Draw($"wallpaper {color} {pattern}", Backdrop.Width, Ceiling - Floor, p =>
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Ceiling - Floor), color, pattern, 0.7f));

    private static Picture Draw(Color wall, Color floor) => Picture.Draw($"gallery {wall} {floor}", Backdrop.Width, Backdrop.Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), wall);
        for (var x = -1150; x < 1200; x += 100)
            p.Fill(Craft.Box(x, 0, 50, Backdrop.Height), wall.Lighter(0.25f));
        p.Fill(Craft.Box(0, (Floor - 540) / 2, Backdrop.Width, Floor + 540), floor.Lighter(0.15f));
        for (var y = Floor - 60; y > -540; y -= 60)
            p.Fill(Craft.Box(0, y, Backdrop.Width, 5), floor);
        p.Fill(Craft.Box(0, Floor + 12, Backdrop.Width, 34), Color.White.WithAlpha(0.85f));
        // What the photos hang from.
        p.Fill(Craft.Box(0, 425, Backdrop.Width, 12, 6), floor.Darker(0.2f));
    });
}
