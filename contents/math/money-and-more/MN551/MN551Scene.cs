using Tovana.Contents.Math.MN509;

namespace Tovana.Contents.Math.MN551;

/// <summary>The fair in the evening: four to eight monsters in a line, a carousel and a roller coaster.</summary>
public sealed class MN551Scene : MN509Scene
{
    protected override IReadOnlyList<Queue> Queues => field ??=
    [
        new(6, 4, true, MN509_SoundKey.kr_m_2na_31_01, MN551_SoundKey.kr_mn551_na_01),
        new(5, 8, true, MN509_SoundKey.kr_m_na_166_01, MN551_SoundKey.kr_mn551_na_02),
        new(7, 6, true, MN509_SoundKey.kr_m_na_166_01, MN551_SoundKey.kr_mn551_na_03),
        new(8, 5, false, MN509_SoundKey.kr_m_na_192, MN551_SoundKey.kr_mn551_na_04),
        new(4, 7, false, MN509_SoundKey.kr_m_na_192, MN551_SoundKey.kr_mn551_na_05),
        new(8, 7, false, MN509_SoundKey.kr_m_na_192, MN551_SoundKey.kr_mn551_na_06),
    ];

    protected override Backdrop Where => Backdrops.AmusementPark.At(Daytime.Evening);

    /// <summary>The hill of the roller coaster is wide, and the slide stands before it.</summary>
    protected override float RideX(int round) => round < 3 ? base.RideX(round) : 3000;

    protected override Attraction Ride(Node stage, int round, int seats, Vector2 at) => round < 3
        ? Attraction.Of(stage.Carousel(seats, at, order: 20), 1, MN551_SoundKey.mn551_carousel, 3)
        : Attraction.Of(stage.RollerCoaster(seats, at, order: 20), 1, MN551_SoundKey.mn551_coaster);
}
