/*
 * Runs the stage where command blocks dress a fairy, by overriding steps that DressingStage
 * drives. AskForScript brings her in and then shows the blocks, ReactionTo gives each kind of
 * command its animation and sounds, and PutOn turns a chosen enum value into a dress, wings or
 * jewel. BeforePhoto has the ladybug fly to her. The steps share models[0], the fairy herself, and
 * the sparks that cover her changes.
 */
namespace Tovana.Contents.Coding.C0565;

/// <summary>The child gets a fairy ready for a ball.</summary>
public sealed class C0565_CodingStage : DressingStage
{
    /// <summary>
    /// In seconds: the empty place before she appears, the time from her appearing to her first
    /// words, and the ladybug's flight.
    /// </summary>
    private const float BeforeFairy = 1, BeforeWords = 1.4f, FlightSeconds = 2.2f;

    /// <summary>Who waits for her beside the toadstool.</summary>
    public SkeletonRenderer vezo = null!;

    /// <summary>Comes to fetch her, and where it lands.</summary>
    public SkeletonRenderer ladybug = null!;
    /// <summary>
    /// Handed to MoveTo in BeforePhoto. Left unset it is the zero vector, and the ladybug would fly
    /// there instead.
    /// </summary>
    public Vector3 besideFairy;

    public enum C0565_CommandType
    {
        Pattern,
        Dress,
        Color,
        Wing,
        Accessory,
    }

    /// <summary>
    /// PutOn passes the member's name as text to SetClothesType, so renaming a member also changes
    /// which clothes are asked for.
    /// </summary>
    public enum C0565_ClothesType
    {
        Plain,
        Leaf,
        Flower,
        Long,
        Bell,
        Ice,
    }

    public enum C0565_Wing
    {
        Butterfly,
        Leaf,
        Feathers,
        Ladybird,
        Ice,
        Dragonfly,
    }

    /// <summary>
    /// C0565_Jewels names all of these but Wand, which takes its default branch. A new member
    /// without a branch there would be drawn and held as a wand.
    /// </summary>
    public enum C0565_Accessory
    {
        Wreath,
        Crown,
        Bow,
        Earrings,
        Necklace,
        Wand,
    }

    protected override Enum Extra => C0565_CommandType.Accessory;

    protected override void AskForPainting() => BeginTask(C0565_SoundKey.kr_c0565_mini_01);

    /// <summary>She comes out of nothing, as fairies do.</summary>
    protected override async Task AskForScript()
    {
        var fairy = models[0].Node;
        // Must come before the first await, or she would be seen standing there during the pause.
        fairy.IsSwitchedOn = false;
        await Pause(BeforeFairy);
        SoundLoader.PlaySfxFromKey(C0565_SoundKey.DressChange);
        sparks.PlayOnce(fairy.Position + new Vector3(0, 210, 0));
        fairy.IsSwitchedOn = true;
        fairy.PopUp();
        vezo.State.PlayOnce("surprise");
        await Pause(BeforeWords);
        await Say(C0565_SoundKey.kr_c0565_mini_02);
        ShowBlocks();
        BeginTask(C0565_SoundKey.NarBlocks);
    }

    protected override async Task Praise()
    {
        vezo.State.PlayOnce("clap");
        await Say(C0565_SoundKey.NarFirstDress);
    }

    /// <summary>
    /// The last arm answers Accessory, and would also answer a command added later without an arm
    /// of its own.
    /// </summary>
    protected override Reaction ReactionTo(Enum command) => command switch
    {
        C0565_CommandType.Pattern => new("correct", C0565_SoundKey.PatternChange, C0565_SoundKey.NarPawnPatternChange1, C0565_SoundKey.NarPawnPatternChange2),
        C0565_CommandType.Color => new("smile", C0565_SoundKey.ColorChange, C0565_SoundKey.NarPawnColorChange1, C0565_SoundKey.NarPawnColorChange2),
        C0565_CommandType.Dress => new("dance", C0565_SoundKey.DressChange, C0565_SoundKey.NarPawnOtherChange1, C0565_SoundKey.NarPawnOtherChange2),
        C0565_CommandType.Wing => new("fly", C0565_SoundKey.OtherChange, C0565_SoundKey.NarNewWings1, C0565_SoundKey.NarNewWings2),
        _ => new("greeting", C0565_SoundKey.OtherChange, C0565_SoundKey.NarJewel1, C0565_SoundKey.NarJewel2),
    };

    /// <summary>
    /// The runtime type of the enum decides what changes. A value of another type matches no case
    /// and leaves the model as it is.
    /// </summary>
    protected override void PutOn(Outfit model, Enum chosen)
    {
        switch (chosen)
        {
            case C0565_ClothesType dress:
                model.SetClothesType($"{dress}");
                break;
            case C0565_Wing wing:
                model.Change("tail", new Attachment("tail", new Sprite(C0565Scene.WingsOf(wing))));
                break;
            case C0565_Accessory jewel:
                model.PutOn(figure => C0565_Jewels.PutOn(figure, jewel));
                break;
        }
    }

    /// <summary>A ladybird fetches her, and both are in the photo.</summary>
    protected override async Task BeforePhoto()
    {
        var fairy = models[0];
        SoundLoader.PlaySfxFromKey(C0565_SoundKey.StageClearChange);
        sparks.PlayOnce(fairy.Node.Position + new Vector3(0, 210, 0));
        ladybug.Node.IsSwitchedOn = true;
        ladybug.State.Set(0, "fly", loop: true);
        // The flight is awaited, so the greetings begin only once the ladybug has landed.
        await ladybug.Node.MoveTo(besideFairy, FlightSeconds).Finished(Visit).Heard(C0565_SoundKey.c0561_fairy_01);
        Act("greeting");
        vezo.State.Set(0, "greeting", loop: true);
        await Say(C0565_SoundKey.NarPawnHello);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // Stays hidden until BeforePhoto switches it on.
        ladybug.Node.IsSwitchedOn = false;
    }
}
