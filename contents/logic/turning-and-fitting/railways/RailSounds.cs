namespace Tovana.Contents.Logic.Railways;

/// <summary>What is heard on every railway.</summary>
/// <param name="Train">The train moves.</param>
/// <param name="Blink">It has stopped, and the gap shows.</param>
/// <param name="Rail">A rail appears.</param>
/// <param name="Taken">The child takes a rail, or the hand shows that.</param>
/// <param name="Fly">A rail flies to the gap.</param>
/// <param name="Wrong">It doesn't join.</param>
/// <param name="Right">It does.</param>
/// <param name="TooHigh">The line about a rail that ends above the other side.</param>
/// <param name="TooLow">The line about one that ends below it.</param>
public sealed record RailSounds(string Train, string Blink, string Rail, string Taken, string Fly, string Wrong, string Right, string TooHigh, string TooLow)
{
    /// <summary>One that doesn't join flies back to the others.</summary>
    public string Back { get; init; } = "";

    /// <summary>The child has chosen the right one, which still has to fly there.</summary>
    public string Chosen { get; init; } = "";
}
