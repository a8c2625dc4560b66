namespace Tovana.Contents.Coding.C1162;

/// <summary>The child chooses hair and clothes for a band, the same for all three.</summary>
public sealed class C1162_CodingStage : DressingStage
{
    private const float EntranceSeconds = 1.6f, BeyondEdge = 1300, CheerSeconds = 2;

    /// <summary>What each singer's hair looks like in a colour.</summary>
    public Func<Outfit, C1162_HairColor, IEnumerable<Attachment>> hair = null!;

    public enum C1162_CommandType
    {
        Hair,
        Pattern,
        Clothes,
        Color,
        Accessory,
    }

    public enum C1162_ClothesType
    {
        Tshirts,
        Hoodie,
        Shirts,
        Jacket,
        Windbreaker,
        Jersey,
    }

    public enum C1162_HairColor
    {
        Black,
        Yellow,
        Red,
        HighlightBlue,
        HighlightPink,
        TwoTone,
    }

    public enum C1162_Accessory
    {
        Beanie,
        BucketHat,
        Hairband,
        Sunglasses,
        Goggles,
        Earrings,
    }

    protected override Enum Extra => C1162_CommandType.Accessory;

    protected override void AskForPainting() => BeginTask(C1162_SoundKey.NarPaint);

    /// <summary>They come onto the stage one behind the other.</summary>
    protected override async Task AskForScript()
    {
        var line = Say(C1162_SoundKey.kr_c1162_pk_02);
        await Task.WhenAll(models.Select(model =>
        {
            var place = model.Node.Position;
            model.Node.Position = place with { X = place.X + BeyondEdge };
            return model.Figure.Go(place, Gait.Run, Visit, EntranceSeconds);
        }));
        Act("greeting");
        await line;
        Act("idle");
        ShowBlocks();
        BeginTask(C1162_SoundKey.NarBlocks);
    }

    protected override Task Praise() => Say(C1162_SoundKey.NarFirstClothes);

    protected override Reaction ReactionTo(Enum command) => command switch
    {
        C1162_CommandType.Pattern => new("correct", C1162_SoundKey.c0761_cloth5_5, C1162_SoundKey.kr_c_3_fema_09_07, C1162_SoundKey.kr_c1162_ch_03_4),
        C1162_CommandType.Color => new("smile", C1162_SoundKey.c0761_cloth5_5, C1162_SoundKey.kr_c_3_fema_12_02, C1162_SoundKey.kr_c1162_ch_02_2),
        C1162_CommandType.Hair => new("greeting", C1162_SoundKey.c0761_cloth4_3, C1162_SoundKey.NarHair1, C1162_SoundKey.NarHair2),
        C1162_CommandType.Accessory => new("dance", C1162_SoundKey.c0761_cloth4_3, C1162_SoundKey.NarFancy1, C1162_SoundKey.NarFancy2),
        _ => new("dance", C1162_SoundKey.c0761_cloth4_3, C1162_SoundKey.kr_c_3_fema_09_04, C1162_SoundKey.kr_c1162_ch_01_1),
    };

    protected override void PutOn(Outfit model, Enum chosen)
    {
        switch (chosen)
        {
            case C1162_ClothesType clothes:
                model.SetClothesType($"{clothes}");
                break;
            case C1162_HairColor color:
                model.Change("head", hair(model, color));
                break;
            case C1162_Accessory accessory:
                model.PutOn(figure => C1162_Accessories.PutOn(figure, accessory));
                break;
        }
    }

    /// <summary>They strike a pose, and the hall cheers until the photo is taken.</summary>
    protected override Task BeforePhoto() => Pose().Heard(C1162_SoundKey.c1162_cheer);

    private async Task Pose()
    {
        Act("correct");
        await Say(C1162_SoundKey.NarReady);
        await Pause(CheerSeconds);
    }
}
