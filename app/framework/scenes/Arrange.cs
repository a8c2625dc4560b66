namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Places for several things, around the middle of them all.</summary>
public static class Arrange
{
    /// <summary>Side by side.</summary>
    public static Vector2[] Row(int count, float apart) => Rows(count, 1, new(apart, 0));

    /// <summary>In rows from above, as equal as they can be; the lower ones are the longer ones.</summary>
    public static Vector2[] Rows(int count, int rows, Vector2 apart) =>
    [
        .. Enumerable.Range(0, rows).SelectMany(row =>
        {
            var length = (count + row) / rows;
            return Enumerable.Range(0, length).Select(i => new Vector2(i - ((length - 1) / 2f), ((rows - 1) / 2f) - row) * apart);
        }),
    ];
}
