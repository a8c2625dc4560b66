namespace Tovana.Modules.Common.Fennik;

/// <summary>A card of a <see cref="FilmChoice"/>. It is right, unless a line or a film says why not; a picture alone is a right one.</summary>
/// <param name="Picture">What is on it.</param>
/// <param name="Why">The key of the line that says why it is wrong. The card shakes, and stays.</param>
/// <param name="Detour">The film that shows what comes of it. The child chooses again after it, without this card.</param>
/// <param name="MayBeTried">Whether the detour is a way that the child is offered, and no mistake.</param>
public sealed record FilmCard(Picture Picture, string Why = "", Func<Storyboard>? Detour = null, bool MayBeTried = false)
{
    public bool IsRight => Why.Length == 0 && (Detour is null || MayBeTried);

    public static implicit operator FilmCard(Picture picture) => new(picture);
}
