namespace Tovana.Modules.Shows;

/// <summary>The light of a show: darkness over all that doesn't count, and a beam on whoever does.</summary>
public class ShowLight : Component
{
    private const float Night = 0.72f, ShowDusk = 0.4f, FadeSeconds = 0.3f;

    /// <summary>The beam in the middle.</summary>
    public Node center = null!;

    /// <summary>Lies over all that is not lit.</summary>
    public SpriteRenderer dark = null!;

    /// <param name="stage">Where the show is.</param>
    /// <param name="floor">Where the beam falls.</param>
    /// <param name="order">What stands before it stays bright.</param>
    public static T Add<T>(Node stage, Vector2 floor, int order) where T : ShowLight, new()
    {
        var root = new Node("lights", stage);
        return root.Add<T>(light =>
        {
            light.dark = root.Picture(Things.Darkness(), default, order: order);
            light.center = root.Picture(Things.LightBeam(Color.Rgb(0xFFF3B0)), floor + new Vector2(0, Things.BeamFoot), order: order + 1).Node;
        });
    }

    /// <summary>Bright as day, until the show begins.</summary>
    public static ShowLight Add(Node stage, int order)
    {
        var light = Add<ShowLight>(stage, default, order);
        light.center.IsSwitchedOn = false;
        light.dark.Color = Color.White.WithAlpha(0);
        return light;
    }

    /// <summary>All lights go out.</summary>
    public void Darken()
    {
        center.IsSwitchedOn = false;
        dark.FadeTo(Night, FadeSeconds);
    }

    /// <summary>The beam falls on somebody's feet.</summary>
    public void ShineOn(Vector3 feet)
    {
        center.Position = feet + new Vector3(0, Things.BeamFoot, 0);
        center.IsSwitchedOn = true;
        dark.FadeTo(ShowDusk, FadeSeconds);
    }

    /// <summary>Bright as day again.</summary>
    public void Brighten()
    {
        center.IsSwitchedOn = false;
        dark.FadeTo(0, FadeSeconds);
    }
}
