namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>Gives a landscape hills, ponds and a sky to tap, each in one line.</summary>
public static class LandPieces
{
    private const int HillOrder = 10, PlaceOrder = 20;

    /// <summary>How far before the ground's far end a hill begins.</summary>
    private const float Foot = 60;

    /// <summary>A hill on which one can stand.</summary>
    /// <param name="stage">The landscape.</param>
    /// <param name="hill">Where it is, and how large.</param>
    /// <param name="color">That of the ground behind which it rises.</param>
    /// <param name="shade">That of its top, by which one sees it before the land behind.</param>
    public static void Add(this Node stage, Hill hill, Color color, Color shade)
    {
        var map = stage.FindAbove<PlavoOpenWorldShareData>()!.openWorldMap;
        map.Hills.Add(hill);
        var picture = hill.Draw(color, shade, Foot);
        OnGround(stage.Picture(picture, new(hill.Middle, map.Ground.Top - Foot + (picture.Size.Y / 2))), HillOrder);
    }

    /// <summary>A part of the land that knows who stands in it.</summary>
    /// <param name="stage">The landscape.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="outline">Its edge, seen from there.</param>
    /// <param name="picture">How it looks, in its own size; nothing when the backdrop shows it.</param>
    public static LandPlace LandPlace(this Node stage, Vector2 at, Shape outline, Picture? picture = null)
    {
        var place = new Node(picture?.Name ?? "place", stage) { LocalPosition = new(at, 0) };
        if (picture is not null)
            OnGround(place.Picture(picture, Vector2.Zero), PlaceOrder);
        return place.Add<LandPlace>(own => own.Outline = outline);
    }

    /// <summary>The sky, to be tapped.</summary>
    /// <param name="stage">The landscape.</param>
    /// <param name="horizon">Where it begins, over all land.</param>
    public static PlavoOpenWorldSky Sky(this Node stage, float horizon)
    {
        var top = Screen.Height / 2;
        var sky = new Node("sky", stage.FindAbove<PlavoOpenWorldShareData>()!.openWorldMap.Node) { LocalPosition = new(0, (horizon + top) / 2, -1) };
        sky.Area(new(Backdrop.Width, top - horizon));
        return sky.Add<PlavoOpenWorldSky>();
    }

    /// <summary>A sky on which a tap changes the time of day, and another one changes it back.</summary>
    /// <param name="stage">The landscape.</param>
    /// <param name="horizon">Where it begins, over all land.</param>
    /// <param name="time">Which time comes.</param>
    /// <param name="sound">What is heard.</param>
    /// <param name="seconds">How long it takes.</param>
    public static ChangingSky ChangingSky(this Node stage, float horizon, Daytime time, string sound, float seconds) =>
        stage.Sky(horizon).Node.Add<ChangingSky>(own => (own.land, own.soundKey, own.seconds) = (stage.Find<Panorama>()!.FadesInto(time), sound, seconds));

    /// <summary>Before the backdrop, and behind all that stands there.</summary>
    private static void OnGround(SpriteRenderer picture, int order) => (picture.SortingLayer, picture.SortingOrder) = (SortingLayers.Background, order);
}
