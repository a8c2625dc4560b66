/*
 * Plays random acts that suit the season until it is fed. Play starts the endless Act loop and the
 * notes; Eat, which an ant's Share calls once its gift has landed, ends that loop through _isFed
 * and leaves the grasshopper eating.
 */
namespace Tovana.Contents.Math.MM406;

/// <summary>The grasshopper: it sings and plays, and freezes in winter.</summary>
public sealed class MM406_Grasshopper : Component
{
    private const float Size = 1.5f;

    public SkeletonRenderer figure = null!;
    public Season season;

    private ParticleSystem? _notes;
    private bool _isFed;

    public static MM406_Grasshopper Add(Node parent, Vector2 at, Season season)
    {
        var figure = parent.Figure(Animals.Get("grasshopper"), at, Size, order: 35);
        if (season == Season.Autumn)
            figure.Node.Picture(Pictures.Get("guitar"), new(60, 76), 170, order: 36);
        return figure.Node.Add<MM406_Grasshopper>(own =>
        {
            (own.figure, own.season) = (figure, season);
            // Winter has no notes, so Play skips them there.
            own._notes = season == Season.Winter ? null : figure.Node.Effect(Particles.Notes, at: new(80, 190), order: 50);
        });
    }

    public void Play()
    {
        Node.PopUp();
        Act().Forget();
        _notes?.PlayOnce(seconds: 6);
    }

    /// <summary>Gets something at last.</summary>
    public void Eat(Picture food, float height)
    {
        // Act is still waiting for its last animation to run out. When it wakes it sees this flag
        // and stops, instead of replacing "eat" on the same track.
        _isFed = true;
        figure.Hold(food, height);
        figure.State.Set(0, "eat", loop: true);
    }

    /// <summary>Now it does this, now that.</summary>
    private async Task Act()
    {
        string[] acts = season switch
        {
            Season.Spring => ["smile", "wink"],
            Season.Summer => ["dance", "jump"],
            Season.Autumn => ["dance", "smile"],
            _ => ["shiver", "wrong"],
        };
        // Each act runs for its full duration before the next is picked; the same one may come
        // twice running.
        while (!_isFed)
            await Wait.Seconds(figure.State.Set(0, Game.Random.Pick(acts)).Duration, Lifetime.Token);
    }
}
