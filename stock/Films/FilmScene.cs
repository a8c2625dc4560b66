namespace Tovana.Stock;

/// <summary>A place in a storyboard, and who belongs to it.</summary>
internal sealed class FilmScene(Backdrop place)
{
    public Backdrop Place => place;

    public float Ground { get; } = place.Where(Stock.Place.Ground).Bottom;

    public List<Actor> Cast { get; } = [];
}
