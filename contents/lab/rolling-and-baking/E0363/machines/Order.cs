namespace Tovana.Contents.Exp.E0363;

/// <summary>A row of cupcakes for a machine, and the keys of what is said before and after it.</summary>
internal sealed record Order(IReadOnlyList<Flavour> Flavours, string Task, string Clear);
