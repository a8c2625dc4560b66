using Tovana.Contents.Math.MO409.Scripts;
using Tovana.Contents.Math.Sharing;

namespace Tovana.Contents.Math.MO409;

/// <summary>Fruit for two boxes, in any order.</summary>
public sealed class MO409_Stage : SharingStage
{
    protected override (string Taken, string Back, string Lies) Sounds => (MO409_SoundKey.lm407_02_point, MO409_SoundKey.mo523_02_back_02_01, MO409_SoundKey.mn618_cutobject_1);

    protected override async Task Begin()
    {
        await Explain(IsFirstStage ? task : MO409_SoundKey.MoreFruit, [.. shares.Select(static share => share.sign)]);
        OpenTurn();
    }

    protected override async Task Finish()
    {
        await Pause(0.5f);
        await Say(pieces.Length == 3 ? MO409_SoundKey.kr_mo409_na_02_b : MO409_SoundKey.kr_mo409_na_03_b);
        foreach (var share in shares)
        {
            await CountAloud(share.place.Pieces.Select(static piece => piece.Node));
            await Pause(0.5f);
        }
        await Say(MO409_SoundKey.mn607_07_marimba);
        await Explain(sum, [.. shares.Select(static share => share.sign), total]);
        foreach (var share in shares)
            share.friend?.State.Set(0, "clear", loop: true);
        await Say(MO409_SoundKey.mn401_02_stageclear);
    }
}
