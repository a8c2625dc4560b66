using System.Globalization;
using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A lecture as parents and children find it.</summary>
/// <param name="Id">The number by which records of children name it.</param>
/// <param name="Code">The code of its scene class.</param>
/// <param name="PictureName">The thing that stands for it.</param>
/// <param name="Color">The colour of its card.</param>
/// <param name="Months">The age at which most children manage it alone.</param>
/// <param name="Level">The age in whose course it stands.</param>
/// <param name="Group">Those to which it belongs.</param>
public sealed record CatalogueLecture(int Id, string Code, string PictureName, CardColor Color, int Months, EKidLevel Level, CatalogueGroup Group)
{
    /// <summary>What it is called in the chosen language.</summary>
    public string Title => LocalizationUtils.GetLocalizedString(Code);

    public ELectureSubject Subject => LectureCodeUtils.GetLectureSubject(Code);

    public Picture Picture => Pictures.Get(PictureName);

    /// <summary>What its card shows: friend and thing as one meets them there, or only the thing where there is nothing to meet.</summary>
    public Picture Card => LecturePictures.Find(Code) ?? Picture;

    /// <summary>The colour as records carry it.</summary>
    public string BackgroundColor => ((int)Color).ToString("X6", CultureInfo.InvariantCulture);
}
