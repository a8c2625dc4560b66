namespace Tovana.Stock;

/// <summary>Everybody else: people, animals and a robot, who walk, talk and wave as the cast does. Their heads come from the pictures.</summary>
public static class Guests
{
    private static readonly Color s_light = Color.Rgb(0xFBD3B0), s_brown = Color.Rgb(0xB97A50), s_dark = Color.Rgb(0x8A5638), s_tan = Color.Rgb(0xE8B088);
    private static readonly Color s_jeans = Color.Rgb(0x5B7FC4), s_ink = Color.Rgb(0x4A4260), s_santa = Color.Rgb(0xE23B3B);
    private static readonly Build s_child = new(Width: 0.86f, Legs: 1.05f) { Limbs = 0.86f };
    private static readonly Build s_adult = new(Width: 0.9f, Legs: 1.45f, Head: 0.84f) { Limbs = 0.86f };

    private static readonly FigureShelf<Look> s_shelf = new("guest", new Dictionary<string, Func<Look>>
    {
        ["girl"] = static () => Person("girl", s_brown, 0x4A2F27, 0xF7B84B, Color.Rgb(0xE86A8C), s_child),
        ["boy"] = static () => Person("boy", s_light, 0x8A5A34, 0x5DB7C4, s_jeans, s_child),
        ["child"] = static () => Person("child", s_tan, 0x2F2630, 0x7CC96B, s_jeans, s_child) with { HasGlasses = true },
        ["baby"] = static () => Person("baby", s_light, 0xC98D4B, 0xBFE3F2, Color.Rgb(0xBFE3F2), new(Width: 0.9f, Legs: 0.6f, Head: 1.1f)) with { Size = 0.7f, Manner = Manner.Lively },
        ["mother"] = static () => Person("woman", s_tan, 0x4A2F27, 0xE86A5C, s_ink, s_adult),
        ["father"] = static () => Person("man", s_brown, 0x2F2630, 0x4BB58A, s_ink, s_adult),
        ["teacher"] = static () => Person("woman", s_dark, 0x2F2630, 0x2FA7A0, Color.Rgb(0x7B5EA7), s_adult) with { Dress = Dress.Skirt, DressColor = Color.Rgb(0x7B5EA7), Manner = Manner.Lively },
        ["uncle"] = static () => Person("man", s_light, 0xC98D4B, 0x5A8FD6, s_jeans, s_adult),
        ["grandmother"] = static () => Person("old woman", s_light, 0xB9B4C4, 0xB48BE8, s_ink, s_adult) with { Size = 1.05f, Pace = 0.85f, Manner = Manner.Cosy },
        ["grandfather"] = static () => Person("old man", s_dark, 0xD9D4DE, 0xE0A23C, s_ink, s_adult) with { HasGlasses = true, Size = 1.1f, Pace = 0.85f, Manner = Manner.Cosy },
        ["witch"] = static () => Person("woman", s_light, 0xE0703C, 0x6B4BA0, Color.Rgb(0x4A3570), s_adult) with { Hat = Hats.Pointed(Color.Rgb(0x533A80)), Dress = Dress.Gown, DressColor = Color.Rgb(0x6B4BA0), Manner = Manner.Proud },
        ["fairy"] = static () => Person("girl", s_tan, 0xF2C14E, 0x8ED6A8, Color.Rgb(0x8ED6A8), s_child) with { Tail = Tail.Wings, Dress = Dress.Skirt, DressColor = Color.Rgb(0x6FC28E), Pace = 1.15f, Manner = Manner.Lively },
        ["bee fairy"] = static () => Fairy("girl", s_light, 0x6B4630, 0xFFCE3D, Color.Rgb(0x5A4636), Hats.Feelers(Color.Rgb(0x5A4636))),
        ["ladybird fairy"] = static () => Fairy("girl", s_dark, 0x2F2630, 0xE23B3B, Color.Rgb(0xC62F36), Hats.Feelers(Color.Rgb(0xE23B3B))),
        ["snail fairy"] = static () => Fairy("girl", s_light, 0xC9683A, 0xF7A8B8, Color.Rgb(0xE58AA0), Hats.Shell(Color.Rgb(0xE3A15E))),
        ["ant boy"] = static () => Fairy("boy", s_tan, 0x8A3F2A, 0xC4593A, Color.Rgb(0x7B3A2C), Hats.Feelers(Color.Rgb(0x7B3A2C))),
        ["beetle boy"] = static () => Fairy("boy", s_brown, 0x2F2630, 0x2FA7A0, Color.Rgb(0x4B5FB8), Hats.Feelers(Color.Rgb(0x2E4A8F))),
        ["dwarf"] = static () => Person("man beard", s_tan, 0xB5653A, 0x4BB58A, s_ink, new(Width: 1.1f, Legs: 0.7f, Head: 1.15f)) with { Hat = Hats.Pointed(Colors.Red), Size = 0.75f, Manner = Manner.Cosy },
        ["santa"] = static () => Fancy(s_light, FancyHeads.Bearded, Dress.Coat) with { Hat = Hats.Santa, Shirt = s_santa, DressColor = s_santa, Trousers = s_santa.Darker(0.2f), Shoes = s_ink, Arms = Color.White, Build = new(Width: 1.2f, Legs: 0.95f) { Limbs = 1.05f }, Size = 1.15f, Pace = 0.9f },
        ["shopkeeper"] = static () => Person("man", s_tan, 0x6B4630, 0xFFFFFF, Color.Rgb(0xE86A5C), s_adult) with { Hat = Hats.Cook },
        ["farmer"] = static () => Person("woman", s_light, 0xB5653A, 0xE8503A, s_jeans, s_adult) with { Hat = Hats.Straw, Build = new(Width: 1.05f, Legs: 1.3f, Head: 0.88f) { Limbs = 0.95f }, Manner = Manner.Cosy },
        ["spacewoman"] = static () => Person("woman curly hair", s_brown, 0x2F2630, 0xF4F6FB, Color.Rgb(0xE4E8F2), s_adult) with { Dress = Dress.SpaceSuit, DressColor = Colors.Orange, Arms = Color.Rgb(0xF4F6FB), Shoes = Color.Rgb(0x8C97B5), Build = new(Width: 1, Legs: 1.25f, Head: 0.86f) { Limbs = 1.05f }, Spring = 1.15f },
        ["baker"] = static () => Animal("cat face") with { Tail = Tail.Long, Hat = Hats.Cook, Shirt = Color.White },
        ["princess"] = static () => Person("princess", s_dark, 0x2F2630, 0xF79AD3, Color.Rgb(0xF79AD3), s_child) with { Dress = Dress.Gown, DressColor = Color.Rgb(0xF27FC4) },
        ["dancer"] = static () => Person("woman", s_light, 0x8A5A34, 0xFF8FB6, Color.Rgb(0xFBD9E4), new(Width: 0.82f, Legs: 1.5f, Head: 0.95f) { Limbs = 0.8f }) with { Dress = Dress.Tutu, DressColor = Color.Rgb(0xFF7FAE), Shoes = Color.Rgb(0xFF7FAE), Manner = Manner.Proud, Spring = 1.2f },
        ["ghost"] = static () => Fancy(Color.Rgb(0xF4F1FF), FancyHeads.Ghost, Dress.Sheet) with { Shirt = Color.Rgb(0xF4F1FF), Build = new(Width: 0.98f, Legs: 1.1f), Spring = 1.2f },
        ["snowman"] = static () => Fancy(Color.Rgb(0xDDE9F6), FancyHeads.Snowman, Dress.Snowball) with { Hat = Pictures.Get("top hat"), Scarf = Colors.Red, Build = new(Width: 1.02f, Legs: 1.15f) { Limbs = 0.42f }, Arms = Color.Rgb(0x8A5F45), Manner = Manner.Cosy },
        ["robot"] = static () => Animal("robot") with { Shirt = Color.Rgb(0xE8503A), Shoes = s_ink, Build = new(Width: 0.95f, Legs: 1.05f) { Limbs = 0.7f } },
        ["farm robot"] = static () => Animal("robot") with { Hat = Hats.Straw, Shirt = Colors.Green, Scarf = Colors.Red, Shoes = Color.Rgb(0x8A5F45), Build = new(Width: 1.05f, Legs: 0.95f) { Limbs = 0.75f }, Manner = Manner.Cosy },
        ["alien"] = static () => new Look("", Color.Rgb(0xA8E06B)) { Ears = Ears.None, Patches = Color.Rgb(0x3E3A5C), Muzzle = Color.Rgb(0xC8F09A), Shirt = Color.Rgb(0x8E7BE0), Shoes = s_ink, Size = 0.9f, Build = new(Width: 0.82f, Legs: 0.9f, Head: 1.1f) { Limbs = 0.8f }, Spring = 1.25f },
        ["cat"] = static () => Animal("cat face") with { Tail = Tail.Long },
        ["dog"] = static () => Animal("dog face") with { Tail = Tail.Short, Manner = Manner.Lively },
        ["cow"] = static () => Animal("cow face", 0xF1EEF2) with { Tail = Tail.Long, Build = new(Width: 1.15f), Pace = 0.9f },
        ["pig"] = static () => Animal("pig face") with { Build = new(Width: 1.12f, Legs: 0.8f), Manner = Manner.Cosy },
        ["mouse"] = static () => Animal("mouse face") with { Tail = Tail.Long, Size = 0.75f, Pace = 1.2f, Manner = Manner.Shy },
        ["hamster"] = static () => Animal("hamster") with { Size = 0.75f, Build = new(Width: 1.15f, Legs: 0.7f), Manner = Manner.Cosy },
        ["tiger"] = static () => Animal("tiger face") with { Tail = Tail.Long, Manner = Manner.Proud },
        ["lion"] = static () => Animal("lion", 0xFFB02E) with { Nape = Color.Rgb(0x6D4534), Tail = Tail.Long, Size = 1.1f, Manner = Manner.Proud },
        ["monkey"] = static () => Animal("monkey face") with { Tail = Tail.Long, Pace = 1.15f, Manner = Manner.Lively },
        ["mole"] = static () => new Look("", Color.Rgb(0x8A6450))
        {
            Ears = Ears.None,
            Muzzle = Color.Rgb(0xE9CDB8),
            Nose = Color.Rgb(0xF07F96),
            Belly = Color.Rgb(0xCDA68F),
            Arms = Color.Rgb(0xE7B9A4),
            HasGlasses = true,
            Build = new(Width: 1.15f, Legs: 0.7f) { Limbs = 1.1f },
        },
        ["koala"] = static () => Animal("koala") with { Size = 0.9f, Pace = 0.85f, Manner = Manner.Cosy },
        ["sloth"] = static () => new Look("", Color.Rgb(0xA98867))
        {
            OwnHead = FancyHeads.Sloth(Color.Rgb(0xA98867), Color.Rgb(0xF7E6C8), Color.Rgb(0x6B4A36)),
            Belly = Color.Rgb(0xDDBE95),
            Claws = Color.Rgb(0xF3E3C3),
            Build = new(Width: 1.02f, Legs: 0.75f) { Limbs = 0.95f },
            Size = 0.95f,
            Pace = 0.6f,
            Manner = Manner.Cosy,
        },
        ["turtle"] = static () => new Look("", Color.Rgb(0xA6D56A)) { Shell = Color.Rgb(0x3D9A72), Belly = Color.Rgb(0xFFF0C4), Build = new(Width: 1.05f, Legs: 0.85f), Pace = 0.85f, Manner = Manner.Cosy },
        ["frog"] = static () => Animal("frog") with { Build = new(Width: 1.05f, Legs: 0.8f), Spring = 1.4f },
        ["wolf"] = static () => Animal("wolf") with { Tail = Tail.Bushy },
        ["raccoon"] = static () => Animal("raccoon") with { Tail = Tail.Bushy, Size = 0.9f },
        ["bear"] = static () => Animal("bear") with { Size = 1.05f, Build = new(Width: 1.15f, Legs: 0.85f) { Limbs = 1.12f }, Manner = Manner.Cosy },
        ["rabbit"] = static () => Animal("rabbit face") with { Tail = Tail.Puff, Size = 0.88f, Spring = 1.3f },
        ["polar bear"] = static () => Animal("polar bear", 0xF1F0F5) with { Size = 1.1f, Build = new(Width: 1.18f, Legs: 0.85f) { Limbs = 1.15f }, Pace = 0.9f },
    }, static (look, name) => Biped.Make(look with { Name = name }));

    public static IEnumerable<string> Names => s_shelf.Names;

    /// <summary>The guest of this name: "girl", "grandfather", "tiger".</summary>
    public static SkeletonData Get(string name) => s_shelf.Get(name);

    /// <summary>How a guest looks, to change it: <c>Cast.Of(Guests.LookOf("girl") with { Shirt = Colors.Green })</c>.</summary>
    public static Look LookOf(string name) => s_shelf.LookOf(name);

    /// <summary>The same person dressed for the snow: with long sleeves, mittens, a scarf and a woolly hat.</summary>
    public static SkeletonData InWinter(string name)
    {
        var look = LookOf(name);
        return Cast.Of(look with { Name = name, Arms = look.Shirt ?? look.Arms, Scarf = Colors.Red, Hat = Hats.Woolly });
    }

    private static Look Person(string head, Color skin, uint hair, uint shirt, Color trousers, Build build) => new(head, skin)
    {
        Head = head,
        Hair = Color.Rgb(hair),
        Shirt = Color.Rgb(shirt),
        Trousers = trousers,
        Shoes = trousers.Darker(0.35f),
        Build = build,
        Size = build == s_adult ? 1.16f : 0.92f,
    };

    /// <summary>Small people with wings, who dress like the insects of their garden.</summary>
    private static Look Fairy(string head, Color skin, uint hair, uint shirt, Color dress, Picture hat) =>
        Person(head, skin, hair, shirt, dress, s_child) with { Tail = Tail.Wings, Hat = hat, Dress = head == "girl" ? Dress.Skirt : Dress.None, DressColor = dress, Pace = 1.15f, Manner = Manner.Lively };

    private static Look Fancy(Color color, Func<Color, IHead> head, Dress dress) => new("", color) { OwnHead = head(color), Belly = color.Darker(0.06f), Dress = dress, DressColor = color };

    /// <summary>Its body has the colour of most of its head, unless that is a mane or a patch.</summary>
    private static Look Animal(string head, uint? fur = null) => new(head, fur is { } own ? Color.Rgb(own) : new PictureHead(head).Fur) { Head = head };
}
