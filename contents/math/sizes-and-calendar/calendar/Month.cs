namespace Tovana.Contents.Math.Calendar;

/// <summary>A month of a year that begins on a Monday. Who can't read its name yet knows it by its picture and its colour.</summary>
/// <param name="Number">1 for January.</param>
public sealed record Month(int Number, Color Color, Picture Picture)
{
    private const int Year = 2029;

    /// <summary>From January to December.</summary>
    public static IReadOnlyList<Month> All { get; } =
    [
        Make(1, "snowman", 0x58B4EE), Make(2, "red heart", 0xF7A8C4), Make(3, "tulip", 0xA98BE3), Make(4, "hatching chick", 0xFFD04F),
        Make(5, "butterfly", 0xA8D65C), Make(6, "strawberry", 0xFFF0B8), Make(7, "watermelon", 0x3FA9A0), Make(8, "soft ice cream", 0x3E7EDB),
        Make(9, "backpack", 0xF6C48E), Make(10, "jack-o-lantern", 0x6A4C93), Make(11, "umbrella", 0x9FB0C3), Make(12, "Christmas tree", 0xE4574F),
    ];

    public int Days => DateTime.DaysInMonth(Year, Number);

    /// <summary>Three months each, from March on.</summary>
    public Season Season => (Season)((Number + 9) % 12 / 3);

    /// <summary>The column of the first day: 0 for Sunday.</summary>
    public int FirstColumn => (int)new DateTime(Year, Number, 1).DayOfWeek;

    private static Month Make(int number, string picture, uint color) => new(number, Color.Rgb(color), Pictures.Get(picture));
}
