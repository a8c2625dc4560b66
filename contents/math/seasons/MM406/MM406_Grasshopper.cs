namespace Tovana.Contents.Math.MM406;

/// <summary>The grasshopper: it sings and plays, and freezes in winter.</summary>
public sealed class MM406_Grasshopper : Component
{
    private const float Size = 1.5f;

    public SkeletonRenderer figure = null!;
    public Season season;

    private ParticleSystem? _notes;

    public static MM406_Grasshopper Add(Node parent, Vector2 at, Season season)
    {
        var figure = parent.Figure(Animals.Get("grasshopper"), at, Size, order: 35);
        if (season == Season.Autumn)
            figure.Node.Picture(Pictures.Get("guitar"), new(60, 76), 170, order: 36);
        return figure.Node.Add<MM406_Grasshopper>(own =>
        {
            (own.figure, own.season) = (figure, season);
            own._notes = season == Season.Winter ? null : figure.Node.Effect(Particles.Notes, at: new(80, 190), order: 50);
        });
    }

    public void Play()
    {
        Node.PopUp();
        figure.State.Set(0, season == Season.Winter ? "shiver" : "dance", loop: true);
        _notes?.PlayOnce(seconds: 6);
    }

    /// <summary>Gets something at last.</summary>
    public void Eat(Picture food, float height)
    {
        figure.Hold(food, height);
        figure.State.Set(0, "eat", loop: true);
    }
}
