namespace Tovana.Stock;

/// <summary>What the child has chosen or made in a lecture, for its stages and for the films between them.</summary>
public static class Made
{
    /// <summary>The component that keeps it, which lives beside the stages. Null where there is none, as when a film is looked at alone.</summary>
    public static T? Find<T>() where T : Component => (Game.Current.Host ?? Game.Current).Scenes.Find<T>(Among.All);
}
