namespace Tovana.Contents.Exp.E1963;

/// <summary>What the child has built for the rover.</summary>
internal static class RoverScript
{
    /// <summary>Whether no frame repeats anything: there is too little room for a script without them.</summary>
    public static bool HasNoFrame(this ICodingController script) => script.RootBlock.Blocks.All(static block => block.Command is not Loop.Repeat);
}
