using System.Globalization;
using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A lecture as parents and children find it, whether it is built yet or not.</summary>
public sealed record CatalogueLecture(int Id, string Code, string PictureName, CardColor Color, CatalogueGroup Group)
{
    /// <summary>What it is called in the chosen language.</summary>
    public string Title => LocalizationUtils.GetLocalizedString(Code);

    public ELectureSubject Subject => LectureCodeUtils.GetLectureSubject(Code);

    /// <summary>The age, which the first digit tells. Coding and the lab begin at six.</summary>
    public EKidLevel Level => Subject is not (ELectureSubject.Coding or ELectureSubject.Experimental) && Code[2] is '4' or '5' ? EKidLevel.FourAge : EKidLevel.SixAge;

    /// <summary>The thing that stands for it.</summary>
    public Picture Picture => Pictures.Get(PictureName);

    /// <summary>What its card shows: friend and thing as one meets them there, or only the thing as long as there is nothing to meet.</summary>
    public Picture Card => LecturePictures.Find(Code) ?? Picture;

    /// <summary>The colour as records carry it.</summary>
    public string BackgroundColor => ((int)Color).ToString("X6", CultureInfo.InvariantCulture);
}
