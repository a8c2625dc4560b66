namespace Tovana.Contents.Coding.C0763;

/// <summary>What a model wears, and what it goes for.</summary>
/// <param name="Guest">Whose face, skin and hair the model has: each is somebody else.</param>
/// <param name="Dress">The cut.</param>
/// <param name="Color">Of the dress.</param>
/// <param name="Thing">Lies at the end of the catwalk.</param>
/// <param name="PutOn">Puts it on.</param>
internal sealed record Outfit(string Guest, Dress Dress, Color Color, string Thing, Action<SkeletonRenderer, Picture> PutOn)
{
    public static IReadOnlyList<Outfit> All { get; } =
    [
        new("dancer", Dress.Tutu, Colors.Pink, "sunglasses", static (model, thing) => model.Put(Fit.Eyes, thing, 120)),
        new("mother", Dress.Skirt, Colors.Blue, "womans hat", static (model, thing) => model.Wear(thing)),
        new("farmer", Dress.Coat, Colors.Yellow, "umbrella", static (model, thing) => model.Put(Fit.Behind, thing, 430, new(92, 290))),
        new("teacher", Dress.Skirt, Colors.Green, "bouquet", static (model, thing) => model.Hold(thing, 170)),
        new("spacewoman", Dress.Gown, Colors.Purple, "crown", static (model, thing) => model.Wear(thing)),
    ];

    public SkeletonData Model
    {
        get
        {
            var guest = Guests.LookOf(Guest);
            return Cast.Of(Guests.LookOf("dancer") with
            {
                Head = guest.Head,
                Fur = guest.Fur,
                Arms = guest.Fur,
                Hair = guest.Hair,
                Dress = Dress,
                DressColor = Color,
                Shirt = Color.Lighter(0.15f),
                Shoes = Color.Darker(0.2f),
            });
        }
    }

    public void Complete(SkeletonRenderer model) => PutOn(model, Pictures.Get(Thing));
}
