namespace Tovana.Stock;

/// <summary>Those who walk on four legs. Most have a head from the pictures.</summary>
internal static class Beasts
{
    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["dog"] = static () => WithFace("dog face") with { Feet = Color.Rgb(0xFFDEA7), Tail = Tail.Short, Wag = 22, Leaps = true, Marks = Marks.Saddle, MarkColor = Color.Rgb(0xE0A45E) },
        ["cat"] = static () => WithFace("cat face") with { Feet = Color.Rgb(0xFFF3DC), Tail = Tail.Long, Leaps = true, Height = 84, Length = 172, LegWidth = 30, Marks = Marks.Stripes, MarkColor = Color.Rgb(0xFF822D), Size = 0.85f },
        ["cow"] = static () => WithFace("cow face", 0xFBF9FA) with { Coat = Color.Rgb(0xF6F2F4), LegColor = Color.Rgb(0xF6F2F4), Feet = Color.Rgb(0x636363), HasHooves = true, Tail = Tail.Tuft, TailTip = Color.Rgb(0x636363), Marks = Marks.Spots, MarkColor = Color.Rgb(0x636363), Belly = Color.Rgb(0xFBD9D2), Length = 236, Height = 124, Legs = 66, LegWidth = 38, Size = 1.2f, Pace = 0.85f },
        ["pig"] = static () => WithFace("pig face") with { Feet = Color.Rgb(0xD9566A), HasHooves = true, Tail = Tail.Curl, Length = 200, Height = 122, Legs = 36, Pace = 0.95f },
        ["rabbit"] = static () => WithFace("rabbit face") with { Tail = Tail.Puff, Hops = true, Length = 142, Height = 96, Legs = 30, LegWidth = 30, HeadSize = 0.68f, Size = 0.78f, Pace = 1.15f, Spring = 1.25f },
        ["bear"] = static () => WithFace("bear") with { Tail = Tail.Puff, TailTip = Color.Rgb(0x8C5543), Length = 226, Height = 138, Legs = 52, LegWidth = 50, Size = 1.15f, Pace = 0.85f, Spring = 0.8f },
        ["tiger"] = static () => WithFace("tiger face") with { Feet = Color.Rgb(0xF3EEF8), Belly = Color.Rgb(0xFFF1E0), Tail = Tail.Long, Marks = Marks.Stripes, MarkColor = Color.Rgb(0x3A2B2C), Leaps = true, Length = 220, Height = 108, Legs = 62, LegWidth = 42, Size = 1.12f },
        ["lion"] = static () => WithFace("lion", 0xFFB02E) with { Tail = Tail.Tuft, TailTip = Color.Rgb(0x6D4534), Leaps = true, Length = 220, Height = 108, Legs = 62, LegWidth = 42, HeadSize = 0.84f, Size = 1.12f },
        ["polar bear"] = static () => WithFace("polar bear", 0xF8F8FA) with { Coat = Color.Rgb(0xEFF0F5), LegColor = Color.Rgb(0xEFF0F5), HeadSize = 0.9f, Feet = Color.Rgb(0xB9BEC9), Tail = Tail.Puff, Length = 226, Height = 136, Legs = 52, LegWidth = 50, Size = 1.15f, Pace = 0.85f, Spring = 0.8f },
        ["panda"] = static () => WithFace("panda", 0xF8F8FA) with { Coat = Color.Rgb(0xF0F0F4), HeadSize = 0.84f, LegColor = Color.Rgb(0x433B6B), Feet = Color.Rgb(0x433B6B), Tail = Tail.Puff, Length = 200, Height = 134, Legs = 42, LegWidth = 48, Pace = 0.85f },
        ["wolf"] = static () => WithFace("wolf") with { Feet = Color.Rgb(0xD3D3D3), Tail = Tail.Bushy, TailTip = Color.Rgb(0xD3D3D3), TailSize = 0.6f, Leaps = true, Length = 200, Legs = 66 },
        ["mouse"] = static () => WithFace("mouse face") with { Feet = Color.Rgb(0xFF8687), Tail = Tail.Long, Leaps = true, Length = 128, Height = 78, Legs = 20, LegWidth = 20, HeadSize = 0.66f, Size = 0.55f, Pace = 1.3f },
        ["frog"] = static () => WithFace("frog") with { Belly = Color.Rgb(0xFFE27A), Tail = Tail.None, Hops = true, Length = 134, Height = 84, Legs = 22, LegWidth = 28, HeadSize = 0.7f, Size = 0.7f, Spring = 1.5f },
        ["elephant"] = static () =>
        {
            var fur = Color.Rgb(0xA9B4CC);
            return new Beast(GrazerHeads.Elephant(fur), fur) with { Feet = fur.Darker(0.2f), HasHooves = true, Tail = Tail.Tuft, TailTip = Color.Rgb(0x6A7186), Length = 236, Height = 158, Legs = 56, LegWidth = 56, Neck = new(44, 6), HeadSize = 0.9f, Size = 1.3f, Pace = 0.75f, Spring = 0.55f };
        },
        ["goat"] = static () =>
        {
            var fur = Color.Rgb(0xE9D9C4);
            return new Beast(GrazerHeads.Goat(fur, Color.Rgb(0x9A8C86)), fur) with { Feet = Color.Rgb(0x6F5A52), HasHooves = true, Tail = Tail.Short, Length = 178, Height = 94, Legs = 62, LegWidth = 26, Neck = new(34, 34), HeadSize = 0.68f, Size = 0.95f, Spring = 1.2f };
        },
        // Shaggy, and at home where it is steep.
        ["mountain goat"] = static () =>
        {
            var fur = Color.Rgb(0xB08D72);
            return new Beast(GrazerHeads.MountainGoat(fur, Color.Rgb(0x7A6A6E)), fur) with { Feet = Color.Rgb(0x53403C), HasHooves = true, HasLongHair = true, Belly = Color.Rgb(0xF3E6D6), Tail = Tail.Short, Length = 176, Height = 104, Legs = 54, LegWidth = 30, Neck = new(32, 34), HeadSize = 0.74f, Size = 0.95f, Spring = 1.3f };
        },
        ["reindeer"] = static () =>
        {
            var fur = Color.Rgb(0xA9745A);
            return new Beast(GrazerHeads.Reindeer(fur, Color.Rgb(0xE0BE92)), fur) with { Feet = Color.Rgb(0x5A3D38), HasHooves = true, Tail = Tail.Puff, Leaps = true, Length = 196, Height = 98, Legs = 84, LegWidth = 27, Neck = new(44, 52), HeadSize = 0.68f, Size = 1.1f };
        },
        ["zebra"] = static () =>
        {
            var (fur, stripes) = (Color.Rgb(0xF7F3F0), Color.Rgb(0x4A4452));
            return new Beast(GrazerHeads.Horse(fur, stripes, Color.Rgb(0x7A7282), stripes), fur) with { Feet = stripes, HasHooves = true, Mane = stripes, Tail = Tail.Tuft, TailTip = stripes, Marks = Marks.Stripes, MarkColor = stripes, Leaps = true, Length = 208, Height = 108, Legs = 80, LegWidth = 31, Neck = new(50, 58), HeadSize = 0.7f, Size = 1.15f };
        },
        ["giraffe"] = static () =>
        {
            var (fur, marks) = (Color.Rgb(0xFFCB62), Color.Rgb(0xB5723B));
            return new Beast(GrazerHeads.Giraffe(fur, marks), fur) with { Feet = marks.Darker(0.2f), HasHooves = true, Tail = Tail.Tuft, TailTip = marks, Marks = Marks.Spots, MarkColor = marks, Length = 186, Height = 106, Legs = 112, LegWidth = 30, Neck = new(66, 190), NeckWidth = 44, HeadSize = 0.64f, Size = 1.25f, Pace = 0.85f };
        },
    };

    /// <summary>Its body has the colour of most of its head, unless that is a mane or a patch.</summary>
    private static Beast WithFace(string face, uint? fur = null)
    {
        var head = new PictureHead(face);
        return new Beast(head, fur is { } own ? Color.Rgb(own) : head.Fur);
    }
}
