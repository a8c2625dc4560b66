namespace Tovana.Contents.Logic.LR404;

/// <summary>An animal with its instrument.</summary>
/// <param name="Height">How large the instrument is: a small one sounds high, a large one low.</param>
/// <param name="Sound">The key of its note.</param>
/// <param name="Aside">How far from the middle of its belly it has the instrument, so that one sees both.</param>
/// <param name="Playing">What it does with each note. Whoever drinks blows: the instrument is in its hand, and goes to its mouth.</param>
internal readonly record struct Musician(string Animal, string Instrument, float Height, string Sound, float Aside = 95, string Playing = "touch")
{
    public bool IsBlown => Playing == "drink";
}
