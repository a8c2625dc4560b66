/*
 * Describes the pages and hands them to PictureBook, which is bound to MN402 as the logic. Build
 * turns each row into a backdrop and its friends with position and size. The row order matters:
 * MN402SoundControl picks sounds by the same index, and MN402 lets the friends of the last row
 * dig.
 */
namespace Tovana.Contents.Math.MN402;

/// <summary>A picture book of six pages, with one or two friends on each.</summary>
[SoundsOf(typeof(PictureBook))]
public sealed class MN402Scene : Lecture
{
    private const float Apart = 700, CharacterSize = 1.2f;

    /// <summary>
    /// At most two friends fit on a page, as the spoken numbers end at two.
    /// </summary>
    private static readonly (Backdrop Page, float Height, SkeletonData[] Who)[] s_pages =
    [
        (Backdrops.ToyRoom, 0, [Guests.Get("robot")]),
        (Backdrops.Sea, 285, [Vehicles.Get("airplane")]),
        (Backdrops.Meadow, 0, [Monster("Grummel", 0xB48BE8, Ears.Spikes), Monster("Brummel", 0x7CCFC4, Ears.Antenna)]),
        (Backdrops.Street, -130, [Vehicles.Get("car"), Vehicles.Get("taxi")]),
        (Backdrops.Kitchen, 0, [Cast.Vovev]),
        (Backdrops.SnowField, 0, [Cast.Dodu, Cast.Rudov]),
    ];

    protected override void Build() => PictureBook.Bind<MN402>(Code, Scripts.MN402_SoundKey.mn401_02_stageclear, s_pages.Select(static page =>
    {
        var middle = page.Page.Row(Place.Middle, 1)[0] + new Vector2(0, page.Height);
        return (page.Page, page.Who.Zip(Arrange.Row(page.Who.Length, Apart), (one, at) => (one, middle + at, CharacterSize)).ToArray());
    }));

    private static SkeletonData Monster(string name, uint color, Ears ears) => Cast.Of(new Look(name, Color.Rgb(color)) { Ears = ears, Size = 1.1f });
}
