namespace Tovana.Modules.Shows;

/// <summary>People who watch a show. They wait; then they clap, and every third one takes photos.</summary>
public sealed class Audience : Component
{
    private const float CameraHeight = 110, FlashSeconds = 0.25f;

    private static readonly string[] s_people = ["mother", "boy", "uncle", "grandmother", "girl", "father", "child", "teacher"];

    private static readonly Picture s_flash = Picture.Draw("flash of a camera", 160, 160, static p =>
    {
        p.Fill(Shape.Circle(44), Color.White.WithAlpha(0.5f));
        p.Fill(Shape.Star(8, 78, 22), Color.White);
    });

    private readonly List<SkeletonRenderer> _clapping = [], _photographing = [];
    private Noise _noise = null!;
    private bool _isCheering;

    /// <summary>All look to the middle; whoever stands lower stands before the others.</summary>
    /// <param name="stage">Where the show is.</param>
    /// <param name="places">Where their feet are.</param>
    /// <param name="height">Of a grown-up.</param>
    /// <param name="order">Of the last row.</param>
    public static Audience Add(Node stage, IReadOnlyList<Vector2> places, float height, int order)
    {
        var root = new Node("audience", stage);
        return root.Add<Audience>(audience =>
        {
            audience._noise = root.Add<Noise>();
            var rows = places.Select(static place => place.Y).Distinct().OrderDescending().ToList();
            foreach (var (i, place) in places.Index())
            {
                var data = Guests.Get(s_people[i % s_people.Length]);
                var person = root.Figure(data, place, height / Guests.Get("mother").Bounds.Height, order + rows.IndexOf(place.Y));
                person.Skeleton.ScaleX = place.X > 0 ? -1 : 1;
                var takesPhotos = i % 3 == 1;
                if (takesPhotos)
                    person.Hold(Pictures.Get("camera"), CameraHeight);
                (takesPhotos ? audience._photographing : audience._clapping).Add(person);
            }
        });
    }

    /// <summary>Claps and takes photos until it is told to hush.</summary>
    /// <param name="sounds">The keys of what is heard all the while.</param>
    public void Cheer(params IReadOnlyList<string> sounds)
    {
        _noise.Begin(sounds);
        foreach (var person in _clapping)
            person.State.Set(0, "clear", loop: true);
        foreach (var person in _photographing)
            person.State.Set(0, "hold", loop: true);
        _isCheering = true;
        Flash().Forget();
    }

    /// <summary>It is quiet before somebody speaks. Photos are still taken.</summary>
    public Task Hush(CancellationToken token)
    {
        foreach (var person in _clapping)
            person.State.Set(0, "smile", loop: true);
        return _noise.Fade(token);
    }

    private async Task Flash()
    {
        while (_isCheering)
        {
            var person = _photographing.ExPick();
            var flash = Node.Picture(s_flash, person.Node.LocalPosition.AsVector2() + new Vector2(30 * person.Skeleton.ScaleX, 70), order: person.SortingOrder + 1);
            flash.Node.ScaleTo(1, FlashSeconds / 2).From(new(0.2f));
            flash.FadeTo(0, FlashSeconds).OnComplete(flash.Node.Destroy);
            await Wait.Seconds(FlashSeconds + Game.Current.Random.Range(0f, 0.3f), Lifetime.Token);
        }
    }
}
