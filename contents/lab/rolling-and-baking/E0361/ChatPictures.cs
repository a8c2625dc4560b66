namespace Tovana.Contents.Exp.E0361;

/// <summary>What Brad and the child write to each other: pictures, and what they mean.</summary>
internal static class ChatPictures
{
    public static IReadOnlyList<Message> Opening { get; } =
    [
        new(E0361_SoundKey.Chat0, Get("waving hand"), Get("cook")),
        new(E0361_SoundKey.Chat1, Get("cupcake"), Get("hundred points")),
        new(E0361_SoundKey.Chat2, Get("loudly crying face"), Get("red question mark")),
    ];

    /// <summary>A helping hand, a deep breath, or a machine, and what he writes back.</summary>
    public static IReadOnlyList<(Message Own, IReadOnlyList<Message> Answers)> Replies { get; } =
    [
        (new(E0361_SoundKey.Chat3, Get("handshake")), [new(E0361_SoundKey.Chat6, Get("star"), Get("red heart")), new(E0361_SoundKey.Chat7, Get("bread"), Get("running shoe"))]),
        (new(E0361_SoundKey.Chat4, Get("wind face")), [new(E0361_SoundKey.Chat8, Get("relieved face")), new(E0361_SoundKey.Chat9, Get("bread"), Get("red question mark"))]),
        (new(E0361_SoundKey.Chat5, Get("gear")), [new(E0361_SoundKey.Chat10, Get("light bulb")), new(E0361_SoundKey.Chat11, Get("wrench"), Get("handshake"))]),
    ];

    private static Picture Get(string name) => Tovana.Stock.Pictures.Get(name);

    /// <param name="Line">The key of how it is read aloud.</param>
    public sealed record Message(string Line, params IReadOnlyList<Picture> Pictures);
}
