namespace Tovana.Contents.Exp.E0663;

/// <summary>What the home looks like that the child has made. It stays until the end, for the films in which the fish lives there.</summary>
public sealed class MadeHome : Component
{
    private Picture _look = ClayHome.Look(0);

    /// <summary>The home in the lecture that runs; a bare one where nobody has made any.</summary>
    public static Picture Look => (Game.IsRunning ? Game.Current.Scenes.FindAll<MadeHome>().FirstOrDefault()?._look : null) ?? ClayHome.Look(0);

    public void Keep(Picture look) => _look = look;
}
