namespace Tovana.Contents.Coding.C0264;

/// <summary>Remembers what the child has put on each biscuit, from the decorating to the tea party.</summary>
public sealed class C0264_ShareData : ShareData
{
    internal List<Cream> Creams { get; } = [];

    public int MadeStrawberryCookieCount => Creams.Count(static cream => cream == Cream.Strawberry);
}
